/*
 * Shows progress towards a suit, such as (2/4) after its name.
 */
namespace Game.Meta;

partial class EquipmentSuitObj
{
    public string chipText => LocalizedUtils.Format("套装效果：{0}({1}/{2})", suitData.name, count, suitData.datas.Count);
}
