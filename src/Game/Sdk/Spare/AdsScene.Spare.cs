/*
 * Names ad scenes; the three SCENE_KFQD texts concern the daily draw, its extra entries and its
 * doubled stage reward.
 */
namespace Game.Sdk;

partial class AdsScene
{
    public const string SCENE_DOUBLE_OFFLINE_REWARD = "双倍离线奖励";
    public const string SCENE_TASK_DOUBLEREWARD = "任务翻倍奖励";
    public const string SCENE_KFQD = "每日抽奖";
    public const string SCENE_KFQD_ADD = "每日抽奖增加参与次数";
    public const string SCENE_KFQD_STAGE_DOUBLE = "每日抽奖阶段双倍奖励";
}
