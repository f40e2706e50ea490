using Engine.UI;

namespace Game.Battle;

/// <summary>
/// Where the foe's name, bars and icons stand over its head. Those of foes who stand behind others rise above those of the others, so that
/// all can be read.
/// </summary>
public partial class Foe
{
    /// <summary>Distance of the name from the bars and badges below it.</summary>
    private const float NameGap = 32;

    /// <summary>Room for a name, and for a health bar of the usual size.</summary>
    private const float NameWidth = 240;

    private const float BarWidth = 166;
    private const float BarHeight = 24;

    /// <summary>The gap between two bars.</summary>
    private const float BarGap = 6;

    /// <summary>From the middle of the row of icons to its top.</summary>
    private const float HalfRow = 26;

    /// <summary>Higher up, nobody would know whose bar it is.</summary>
    private const float HighestLift = 160;

    private const float LiftPerSecond = 12;

    /// <summary>The area of the foe's displays without their lift, on the screen. It has no height while they are hidden.</summary>
    private Rect displays;

    /// <summary>Height of the foe's name over the top of its head, on the screen.</summary>
    public float NameHeight =>
        Math.Max(getHeadHeight(HeadUIOrder.Health), Math.Max(getHeadHeight(HeadUIOrder.Shield), getHeadHeight(HeadUIOrder.Buff))) + NameGap;

    public bool IsNamed => !string.IsNullOrEmpty(ins.foeConfig.basic.displayName);

    /// <summary>Places the foe's displays. Its name is shown together with its health bar: dead and hidden foes have none.</summary>
    private void PlaceDisplays(float dt)
    {
        displays = default;
        if (IsNamed)
            foeNode.nameLabel?.Visible = !hideUI;
        if (hideUI || isHidden)
            return;

        var layer = mainNode.battleNode.enemyUINode;
        var head = getHeadXY(layer);
        if (IsNamed)
            foeNode.nameLabel?.Position = head - new Vector2(0, NameHeight);
        displays = AreaOver(head);
        HeadUILift = float.Lerp(HeadUILift, Math.Min(RoomForOthers(), HighestLift), Math.Min(LiftPerSecond * dt, 1));
    }

    private Rect AreaOver(Vector2 head)
    {
        var foot = getHeadHeight(HeadUIOrder.Health) - HeadUILift;
        var top = IsNamed ? NameHeight - HeadUILift + (foeNode.nameLabel?.Height ?? 0)
            : hasBuffUI && ShowsBuffRow ? getHeadHeight(HeadUIOrder.Buff) - HeadUILift + HalfRow
            : foot + BarHeight;
        var width = IsNamed ? NameWidth : BarWidth;
        return new Rect(head.X - width / 2, head.Y - top, width, top - foot + BarGap);
    }

    /// <summary>How far the displays must rise to stand clear of those of foes further in front.</summary>
    private float RoomForOthers()
    {
        var room = 0f;
        var cameFirst = true;
        foreach (var unit in unitMgr.activeEnemies())
        {
            cameFirst &= unit != this;
            if (unit == this || unit is not Foe { displays.Height: > 0 } other)
                continue;

            var depth = other.SeenAt.Y - SeenAt.Y;
            if (depth > 0 || depth == 0 && !cameFirst)
                continue;

            var theirs = other.displays with { Y = other.displays.Y - other.HeadUILift };
            if (theirs.Overlaps(displays with { Y = displays.Y - room }))
                room = displays.Y + displays.Height - theirs.Y;
        }

        return room;
    }
}
