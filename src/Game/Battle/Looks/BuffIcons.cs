namespace Game.Battle;

/// <summary>Where the small elements of the row over a unit's head are.</summary>
internal static class BuffIcons
{
    public static void PutOver(HealthUnit unit, UIObject icon)
    {
        unit.mainNode.battleNode.bgUINode.AddChild(icon);
        icon.SetPivot(0.5f, 0.5f, asAnchor: true);
        icon.Position = unit.getHeadXY(icon.Parent!);
    }

    /// <param name="offset">From the middle of the row, to the right.</param>
    public static void Place(HealthUnit unit, UIObject icon, float offset) =>
        icon.Position = unit.getHeadXY(icon.Parent!, new Vector2(-offset, unit.getHeadHeight(HeadUIOrder.Buff)));
}
