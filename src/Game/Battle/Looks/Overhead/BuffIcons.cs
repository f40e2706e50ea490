namespace Game.Battle;

/// <summary>Places the icons in the row over a unit's head.</summary>
internal static class BuffIcons
{
    public static void PutOver(HealthUnit unit, UIObject icon)
    {
        unit.mainNode.battleNode.bgUINode.AddChild(icon);
        icon.SetPivot(0.5f, 0.5f, asAnchor: true);
        icon.Position = unit.getHeadXY(icon.Parent!);
    }

    /// <param name="offset">The distance from the middle of the row to the right.</param>
    public static void Place(HealthUnit unit, UIObject icon, float offset) =>
        icon.Position = unit.getHeadXY(icon.Parent!, new Vector2(-offset, unit.getHeadHeight(HeadUIOrder.Buff)));
}
