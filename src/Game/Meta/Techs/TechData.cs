namespace Game.Meta;

/// <summary>How well the player knows a technique.</summary>
// TODO: growth - techniques
public partial class TechData
{
    public int id { get; init; }

    public int level { get; private set; } = 1;

    public bool isMaxLevel { get; init; }

    public void upgradeLevel(int lv) => level += lv;
}
