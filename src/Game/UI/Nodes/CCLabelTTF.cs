/*
 * Draws a text field through an ElementRenderer on the node's scene object and passes colour and
 * opacity on to it.
 */
namespace Game.UI;

/// <summary>A text on the battlefield, centred on its position.</summary>
public partial class CCLabelTTF : CCNode
{
    public TextField mesh { get; } = new() { AutoSize = AutoSize.Both };

    public override void handleColorChanged()
    {
        // Opacity goes through Alpha alone; kept in the colour too, it could apply twice.
        mesh.Color = color.WithAlpha(1);
        mesh.Alpha = alpha;
    }

    protected override void OnCreated()
    {
        initialize();
        mesh.SetPivot(0.5f, 0.5f, asAnchor: true);
        var renderer = go.GetOrAdd<ElementRenderer>();
        renderer.Element = mesh;
        render = renderer;
        anchorPoint = new Vector2(0.5f);
    }

    protected override void ShowOpacity(float opacity) => mesh.Alpha = opacity;
}
