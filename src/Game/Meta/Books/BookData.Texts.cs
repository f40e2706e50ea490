namespace Game.Meta;

/// <summary>The descriptions of a book, with its numbers in their gaps.</summary>
public partial class BookData
{
    private string? propertyDesc;

    public DescObject unlockDescObj => field ??= Describe(config.unlockDesc, GrowthTextKind.Plain);

    /// <summary>It also shows what the next level adds.</summary>
    public DescObject descObj => field ??= Describe(config.desc, GrowthTextKind.WithStep);

    public DescObject maxLevelDescObj => field ??= Describe(config.maxLevelDesc, GrowthTextKind.MaxLevel);

    public string unlockActualDesc => unlockDescObj.getResult();

    public string actualDesc => descObj.getResult();

    public string maxLevelActualDesc => maxLevelDescObj.getResult();

    /// <summary>What its property set gives, such as "攻击力+2%，血量+2%".</summary>
    public string getPropertyDesc() => propertyDesc ??= BattleProperty.getPropertyDesc(config.propertys);

    private DescObject Describe(string? source, GrowthTextKind kind) =>
        new GrowthText(config, getValue, getNextValue).Describe(source, kind);
}
