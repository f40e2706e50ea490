namespace Game.Battle;

/// <summary>The walls of the field. All who walk stay between them.</summary>
public partial class Edge : Unit
{
    private const float Margin = 0.1f;

    /// <summary>The field.</summary>
    public Rect moveRect { get; private set; }

    public override string unitType => "Edge";

    public override UnitLayer originLayer => UnitLayer.Edge;

    public override bool needSkeletonBody => false;

    public override CCNode parentNode => battleScene.bgNode;

    public override bool sensor(string userData) => false;

    /// <summary>The nearest place on the field.</summary>
    public Vector2 getMovePosition(Vector2 pos) => new(
        Math.Clamp(pos.X, moveRect.X, moveRect.Right), Math.Clamp(pos.Y, moveRect.Y + Margin, moveRect.FarY - Margin));

    protected override void prepareCreate()
    {
        base.prepareCreate();
        moveRect = new Rect(1.25f, -3, 34, 6);
    }

    protected override void popFixture()
    {
        base.popFixture();
        createFixture(new EdgeCollider2DShape(moveRect.Width / 2, moveRect.Height / 2, moveRect.Center), "body");
    }
}
