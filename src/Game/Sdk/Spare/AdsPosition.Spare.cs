/*
 * Names the positions of ads, from the draw and the revival to the daily task. The number in a
 * constant's name says nothing about its position, so check the text before using one.
 */
namespace Game.Sdk;

partial class AdsPosition
{
    public const string AdPositionType1 = "抽奖";
    public const string AdPositionType2 = "复活";
    public const string AdPositionType3 = "多倍奖励";
    public const string AdPositionType4 = "体力获取";
    public const string AdPositionType5 = "解锁物品";
    public const string AdPositionType6 = "解锁关卡";
    public const string AdPositionType7 = "加速";
    public const string AdPositionType8 = "升级物品";
    public const string AdPositionType9 = "跳过";
    public const string AdPositionType10 = "保留进度";
    public const string AdPositionType11 = "每日任务";
}
