namespace Game.Meta;

/// <summary>The descriptions of a book, filled with its numbers.</summary>
public partial class BookData
{
    private string? propertyDesc;

    public DescObject unlockDescObj => field ??= Describe(config.unlockDesc, GrowthTextKind.Plain);

    /// <summary>The description of a learned book. It includes what the next level adds.</summary>
    public DescObject descObj => field ??= Describe(config.desc, GrowthTextKind.WithStep);

    public DescObject maxLevelDescObj => field ??= Describe(config.maxLevelDesc, GrowthTextKind.MaxLevel);

    public string unlockActualDesc => unlockDescObj.getResult();

    public string actualDesc => descObj.getResult();

    public string maxLevelActualDesc => maxLevelDescObj.getResult();

    /// <summary>The properties that the book gives, such as "攻击力+2%，血量+2%".</summary>
    public string getPropertyDesc() => propertyDesc ??= BattleProperty.getPropertyDesc(config.propertys);

    private DescObject Describe(string? source, GrowthTextKind kind) =>
        new GrowthText(config, getValue, getNextValue).Describe(source, kind);
}
