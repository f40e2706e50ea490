namespace Game.Meta;

/// <summary>How well the player knows a technique.</summary>
// TODO: growth - techniques
public partial class TechData
{
    public int id { get; init; }

    public bool isMaxLevel { get; init; }
}
