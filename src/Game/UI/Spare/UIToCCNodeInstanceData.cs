namespace Game.UI;

/// <summary>Position and size of a screen element, for creating nodes with the same layout.</summary>
public sealed class UIToCCNodeInstanceData
{
    public string name { get; set; } = "";

    /// <summary>Its upper left corner, in the space of the source element.</summary>
    public Vector2 pos { get; set; }

    public Vector2 scale { get; set; }

    public Vector2 size { get; set; }

    /// <summary>In fractions of the size.</summary>
    public Vector2 pivot { get; set; }

    /// <summary>Its index among its siblings, from 1.</summary>
    public int zOrder { get; set; }

    public List<UIToCCNodeInstanceData> children { get; } = [];

    public Vector2 CCNodePos => pos with { Y = BattleUtils.Instance.designSize.Y - pos.Y };
}
