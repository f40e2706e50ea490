/*
 * Supplies the texts of a tech for its unlocking and for its current, next and highest level. Each
 * description object is built on first use and kept, while the actual texts are asked for at each
 * read. For a tech with a list they come from the unlock text of a granted tech instead.
 */
namespace Game.Meta;

/// <summary>The descriptions of a tech. A tech that grants others shows the description of the one for its level.</summary>
public partial class TechData
{
    public DescObject unlockDescObj => field ??= Describe(config.unlockDesc, GrowthTextKind.Plain);

    public DescObject descObj => field ??= Describe(config.desc, GrowthTextKind.WithStep);

    public DescObject nextLevelDescObj => field ??= Describe(config.desc, GrowthTextKind.NextLevel);

    public DescObject maxLevelDescObj => field ??= Describe(config.maxLevelDesc, GrowthTextKind.MaxLevel);

    public string unlockActualDesc => isTechList ? firstTechInList.unlockActualDesc : unlockDescObj.getResult();

    /// <summary>
    /// At level 2 this is the second tech of the list, and nextLevelActualDesc shows the third, or
    /// the last if there are no more.
    /// </summary>
    public string actualDesc => isTechList ? curTechInList.unlockActualDesc : descObj.getResult();

    public string nextLevelActualDesc => isTechList ? nextTechInList.unlockActualDesc : nextLevelDescObj.getResult();

    public string maxLevelActualDesc => isTechList ? lastTechInList.unlockActualDesc : maxLevelDescObj.getResult();

    protected override UnitValueData Effect => upgradeData.Effect;

    private DescObject Describe(string? source, GrowthTextKind kind) =>
        new GrowthText(config, getValue, getNextValue) { AttackRateAsMultiple = true }.Describe(source, kind);
}
