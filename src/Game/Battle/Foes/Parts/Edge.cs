using Engine.Collision;

namespace Game.Battle;

/// <summary>The walls of the field. All who walk stay between them.</summary>
public partial class Edge : Unit
{
    private const float Margin = 0.1f;
    private const float Sight = 10;

    /// <summary>The ground on which units can walk.</summary>
    public Rect moveRect { get; private set; }

    public override string unitType => "Edge";

    public override UnitLayer originLayer => UnitLayer.Edge;

    public override bool needSkeletonBody => false;

    public override CCNode parentNode => battleScene.bgNode;

    public override bool sensor(string userData) => false;

    /// <summary>The nearest place on the field.</summary>
    public Vector2 getMovePosition(Vector2 pos) => new(
        Math.Clamp(pos.X, moveRect.X, moveRect.Right), Math.Clamp(pos.Y, moveRect.Y + Margin, moveRect.FarY - Margin));

    /// <returns>The direction in which something goes on after the wall ahead of it; null when there is no wall nearby.</returns>
    public static float? Reflect(Vector2 from, float radian)
    {
        var way = FloatConvert.toV2(radian);
        if (Physics.Raycast(from, way, Sight, 1 << (int)UnitLayer.Edge) is not { } wall)
            return null;

        way = Vector2Convert.reflection(way, wall.Normal);
        return MathF.Atan2(way.Y, way.X);
    }

    protected override void prepareCreate()
    {
        base.prepareCreate();
        moveRect = new Rect(1.25f, -3, 34, 6);
    }

    protected override void popFixture()
    {
        base.popFixture();
        createFixture(new EdgeCollider2DShape(moveRect.Width / 2, moveRect.Height / 2, moveRect.Center), Lowercase.Body);
    }
}
