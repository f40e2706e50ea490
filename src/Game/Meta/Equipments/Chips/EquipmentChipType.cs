namespace Game.Meta;

/// <summary>What the kinds of chips are called, and what they can become.</summary>
public static class EquipmentChipType
{
    private static readonly Dictionary<string, (string Name, string Desc)> Kinds = new()
    {
        ["weapon"] = ("武器碎片", "拳套/剑/刀/棍武器"),
        ["armor"] = ("装备碎片", "头盔/胸甲/靴子/护腕装备"),
        ["fist"] = ("拳套碎片", "拳套"),
        ["sword"] = ("剑碎片", "剑"),
        ["blade"] = ("刀碎片", "刀"),
        ["stick"] = ("棍碎片", "棍"),
        ["helmet"] = ("帽子碎片", "头盔"),
        ["cloth"] = ("衣服碎片", "胸甲"),
        ["boot"] = ("鞋子碎片", "靴子"),
        ["wrist"] = ("护腕碎片", "护腕"),
        ["ring"] = ("戒指碎片", "戒指"),
    };

    public static string GetName(string type) => LocalizedUtils.StringForKey(Kinds.GetValueOrDefault(type).Name ?? "");

    public static string GetDesc(string type) => LocalizedUtils.StringForKey(Kinds.GetValueOrDefault(type).Desc ?? "");
}
