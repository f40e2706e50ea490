/*
 * Completes the stage reward configs once the base class has read them: each gets the entry of
 * choseDict that has its own id, or null, and its rewards are registered with the book data as
 * coming from a stage.
 */
namespace Game.Meta;

public sealed partial class StageRewardConfigRoot : SimpleConfigRoot<StageRewardConfig>
{
    [Read("chose")] public Dictionary<int, StageRewardChoseConfig> choseDict { get; private set; } = [];

    [Read] public StageRewardConfig chestFoeReward { get; private set; } = new();

    /// <summary>Whether it is intended that there are no questions. Otherwise that is logged as an error.</summary>
    [Read] public bool noAlert { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var config in configList)
        {
            config.chose = choseDict.GetValueOrDefault(config.id);
            // Books are registered one below stageId, so the rewards of stageId 100 count as
            // coming from 99.
            foreach (var rewards in config.rewards.Values)
                BookDataHandler.Instance.configRoot?.SetSource(rewards, BookUnlockType.Stage, config.stageId - 1);
        }

        if (choseDict.Count == 0 && !noAlert)
            Log.Error("主线剧情内容丢失，请尝试生成关卡奖励配置（Tools -> CSV转json -> 关卡奖励配置");
    }
}
