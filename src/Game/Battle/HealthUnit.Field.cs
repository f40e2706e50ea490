using Engine;

namespace Game.Battle;

/// <summary>Where a unit may stand, and whom it looks at.</summary>
// TODO: health - keeping to its areas, hiding all that hangs on it
public partial class HealthUnit
{
    /// <summary>How much faster it attacks: 1 is twice as fast.</summary>
    public float attackSpeed => (float)getProperty("attackSpeed");

    /// <summary>Where it may stand.</summary>
    public List<Rect> moveRects { get; } = [];

    public void addMoveRect(Rect rect) => moveRects.Add(rect);

    public void removeMoveRect(Rect rect) => moveRects.Remove(rect);

    public virtual void hide() => visible = false;

    public virtual void show() => visible = true;

    /// <summary>Whether it looks towards another unit.</summary>
    public bool isFrontTarget(Unit unit) => unit.nodeExist && (isFaceRight ? node.x < unit.node.x : node.x > unit.node.x);
}
