namespace Game.UI;

/// <summary>Where an element of a screen lies and how large it is, for building nodes after it.</summary>
public sealed class UIToCCNodeInstanceData
{
    public string name { get; set; } = "";

    /// <summary>Its upper left corner, in the space of the element that was asked for.</summary>
    public Vector2 pos { get; set; }

    public Vector2 scale { get; set; }

    public Vector2 size { get; set; }

    /// <summary>In fractions of the size.</summary>
    public Vector2 pivot { get; set; }

    /// <summary>Its number among its brothers, from 1.</summary>
    public int zOrder { get; set; }

    public List<UIToCCNodeInstanceData> children { get; } = [];

    public Vector2 CCNodePos => pos with { Y = BattleUtils.Instance.designSize.Y - pos.Y };
}
