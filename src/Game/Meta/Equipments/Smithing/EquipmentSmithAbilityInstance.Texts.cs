namespace Game.Meta;

/// <summary>
/// The texts of an affix. "ByCon" hides its value. An "Origin" range begins at the least value, the others at the present one.
/// </summary>
partial class EquipmentSmithAbilityInstance
{
    public DescObject descObj => field ??= config.DescribeWith(() => actualCount);

    public string localizedDesc => Subject + descObj.getResult();

    public string localizedDescByCon => Subject + config.localizedDesc;

    private string Subject => config.className is EquipmentSmithAbilityConfig.ByAttack or EquipmentSmithAbilityConfig.ByHealth
        ? Equipment.GetNameById(instance.config.type)
        : "";

    public string getRangeDescByCon(int lv) =>
        config.getRangeStringByLevel(lv, getActualSkillRate(), Math.Max(actualCount, minCount));

    public string getOriginRangeDescByCon(int lv) => config.getRangeStringByLevel(lv, getActualSkillRate());

    public string getDescWithRange(int? lv = null) => localizedDesc + getRangeDescByCon(lv ?? level);

    public string getDescWithRangeByCon(int lv) => localizedDescByCon + getRangeDescByCon(lv);

    public string getDescWithOriginRangeByCon(int lv) => localizedDescByCon + getOriginRangeDescByCon(lv);
}
