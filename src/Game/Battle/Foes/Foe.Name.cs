namespace Game.Battle;

/// <summary>The foe's name, which stands over its health bar.</summary>
public partial class Foe
{
    /// <summary>Distance of the name from the bars and badges below it.</summary>
    private const float NameGap = 32;

    /// <summary>Two names whose middles are this far apart stand beside each other.</summary>
    private const float NameWidth = 240;

    private const float LiftPerSecond = 12;

    /// <summary>Height of the foe's name over the top of its head, on the screen.</summary>
    public float NameHeight =>
        Math.Max(getHeadHeight(HeadUIOrder.Health), Math.Max(getHeadHeight(HeadUIOrder.Shield), getHeadHeight(HeadUIOrder.Buff))) + NameGap;

    public bool IsNamed => !string.IsNullOrEmpty(ins.foeConfig.basic.displayName);

    /// <summary>Shows the foe's name together with its health bar: dead and hidden foes have none.</summary>
    private void PlaceName(float dt)
    {
        if (!IsNamed || foeNode.nameLabel is not { Parent: { } layer } label)
            return;

        label.Visible = !hideUI;
        label.Position = getHeadXY(layer, new Vector2(0, NameHeight));
        HeadUILift = float.Lerp(HeadUILift, RoomForEarlierNames(label), Math.Min(LiftPerSecond * dt, 1));
    }

    /// <summary>How far name and bars must rise to stand clear of those of the named foes that came before this one.</summary>
    private float RoomForEarlierNames(UIObject label)
    {
        var foot = label.Y + NameHeight - getHeadHeight(HeadUIOrder.Health) + HeadUILift;
        var top = label.Y - label.Height + HeadUILift;
        var room = 0f;
        foreach (var unit in unitMgr.enemies)
        {
            if (unit == this)
                break;

            if (unit is not Foe { IsNamed: true, active: true, foeNode.nameLabel: { Visible: true } other } foe
                || Math.Abs(other.X - label.X) > NameWidth)
                continue;

            var otherFoot = other.Y + foe.NameHeight - foe.getHeadHeight(HeadUIOrder.Health);
            var otherTop = other.Y - other.Height;
            if (top - room < otherFoot && foot - room > otherTop)
                room = foot - otherTop;
        }

        return room;
    }
}
