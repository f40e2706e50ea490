namespace Game.Meta;

/// <summary>The numbers of a tech, and the descriptions that show them. A list describes the member that a level grants.</summary>
public partial class TechData
{
    public float probability => (float)getValue(UnitValueType.Probability);

    public int count => (int)getValue(UnitValueType.Count);

    public double rate => getValue(UnitValueType.Rate);

    public float time => (float)getValue(UnitValueType.Time);

    public double mul => getValue(UnitValueType.Mul);

    public double attackRate => getValue(UnitValueType.AttackRate);

    public float nextProbability => (float)getNextValue(UnitValueType.Probability);

    public int nextCount => (int)getNextValue(UnitValueType.Count);

    public double nextRate => getNextValue(UnitValueType.Rate);

    public float nextTime => (float)getNextValue(UnitValueType.Time);

    public double nextMul => getNextValue(UnitValueType.Mul);

    public double nextAttackRate => getNextValue(UnitValueType.AttackRate);

    public DescObject unlockDescObj => field ??= Describe(config.unlockDesc, GrowthTextKind.Plain);

    public DescObject descObj => field ??= Describe(config.desc, GrowthTextKind.WithStep);

    public DescObject nextLevelDescObj => field ??= Describe(config.desc, GrowthTextKind.NextLevel);

    public DescObject maxLevelDescObj => field ??= Describe(config.maxLevelDesc, GrowthTextKind.MaxLevel);

    public string unlockActualDesc => isTechList ? firstTechInList.unlockActualDesc : unlockDescObj.getResult();

    public string actualDesc => isTechList ? curTechInList.unlockActualDesc : descObj.getResult();

    public string nextLevelActualDesc => isTechList ? nextTechInList.unlockActualDesc : nextLevelDescObj.getResult();

    public string maxLevelActualDesc => isTechList ? lastTechInList.unlockActualDesc : maxLevelDescObj.getResult();

    public double getValue(string key) => upgradeData.Effect.getEffect(key);

    public double getNextValue(string key) => upgradeData.Effect.getNextEffect(key);

    public double getOffsetValue(string key) => getNextValue(key) - getValue(key);

    private DescObject Describe(string? source, GrowthTextKind kind) =>
        new GrowthText(config, getValue, getNextValue) { AttackRateAsMultiple = true }.Describe(source, kind);
}
