namespace Game.Battle;

/// <summary>
/// Where a foe is drawn. In a crowd it is a step beside the place where it stands, see <see cref="CrowdSpread"/>. Ranges, hits and
/// paths ignore this step.
/// </summary>
public partial class Foe
{
    /// <summary>From the foe's place to that of its figure, in the space of the field.</summary>
    public Vector2 StepAside { get; set; }

    /// <summary>Where the figure's feet are. Effects that belong to the figure stand here.</summary>
    public Vector2 SeenAt => footCenter + StepAside;

    public override Vector2 FigureShift => sa?.xy ?? Vector2.Zero;

    protected override Vector2 ShadowPlace => groundCenter + StepAside;

    public override void lateUpdate(float dt)
    {
        // The node may have turned round in this frame, which mirrors the figure's place.
        var place = StepAside / new Vector2(node.scaleX, node.scaleY);
        if (sa != null && sa.xy != place)
            sa.xy = place;
        base.lateUpdate(dt);
    }
}
