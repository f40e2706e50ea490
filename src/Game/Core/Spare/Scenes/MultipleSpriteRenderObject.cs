/*
 * Makes a shaded copy of sourceTexture late in every frame and offers it as targetTexture. The
 * shader object is built once at the start, so shaderName must be set before then. Without a
 * source the last copy stays in place.
 */
namespace Game.Core;

/// <summary>Draws one picture through a shader in every frame, for use by many sprites.</summary>
public sealed class MultipleSpriteRenderObject : Component
{
    private const string ParentName = "MultipleSpriteRenderObjectParent";

    public Texture? sourceTexture { get; set; }
    public Texture? targetTexture { get; private set; }
    public string shaderName { get; set; } = "";
    public ShaderObject? shaderObject { get; private set; }

    protected override void OnStarted()
    {
        // The parent is looked up by name first, so all instances gather under one object.
        Transform.SetParent((SceneObject.Find(ParentName) ?? new SceneObject(ParentName)).Transform);
        Owner.Name = nameof(MultipleSpriteRenderObject);
        shaderObject = new ShaderObject(shaderName);
        shaderObject.set(shaderName);
    }

    protected override void OnLateFrame()
    {
        if (sourceTexture == null)
            return;
        // The previous copy is released here, so users must read targetTexture anew each frame
        // rather than keep it.
        targetTexture?.Dispose();
        targetTexture = sourceTexture.Copy(shaderObject?.material);
    }

    protected override void OnDestroyed() => shaderObject?.stop();
}
