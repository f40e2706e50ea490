namespace Game.Battle;

/// <summary>
/// Where a foe is drawn. In a crowd it is beside the place where it stands, see <see cref="CrowdSpread"/>. Ranges, hits and paths
/// ignore that.
/// </summary>
public partial class Foe
{
    /// <summary>From the foe's place to that of its figure, in the space of the field. Its shots begin at the figure's hand.</summary>
    public Vector2 StepAside { get; set; }

    /// <summary>From the figure's place to where it is drawn. Nothing in the fight depends on this.</summary>
    public Vector2 DrawnAside
    {
        get => sa?.DrawnAside ?? Vector2.Zero;
        set => sa?.DrawnAside = value;
    }

    public override Vector2 SeenAside => StepAside + DrawnAside;

    public override Vector2 FigureShift => sa?.xy ?? Vector2.Zero;

    public override void lateUpdate(float dt)
    {
        // The node may have turned round in this frame, which mirrors the figure's place.
        var place = StepAside / new Vector2(node.scaleX, node.scaleY);
        if (sa != null && sa.xy != place)
            sa.xy = place;
        base.lateUpdate(dt);
    }
}
