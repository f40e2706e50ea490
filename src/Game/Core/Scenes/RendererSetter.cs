namespace Game.Core;

/// <summary>Sets opacity and visibility of renderers.</summary>
public static class RendererSetter
{
    public static void setOpacity(Renderer renderer, float a)
    {
        switch (renderer)
        {
            case SpriteRenderer sprite:
                sprite.Color = sprite.Color.WithAlpha(a);
                break;
            case MeshRenderer: // fades through the colours of its corners
                break;
            case { Material: { } material }:
                material.Color = material.Color.WithAlpha(a);
                break;
        }
    }

    public static void setVisible(Renderer renderer, bool visible) => renderer.Enabled = visible;
}
