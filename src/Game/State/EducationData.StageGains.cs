using Game.Meta.Rewards;
using Game.Meta.Tasks;

namespace Game.State;

/// <summary>What a stage of the main line is worth, and where it goes.</summary>
// TODO: resources - adding them; honor; special tasks
public partial class EducationData
{
    public double specTaskGetCoinRate => 0;

    /// <summary>For the whole stage.</summary>
    public double getGoldRewardByStage(int stageIndex) => 300;

    public double getHonorRewardByStage(int stageIndex) => 0;

    public double getHonorRewardByStageWithSpecTask(int stageIndex) => 0;

    public double getBattleGoldRewardByStage(int stageIndex) => 50;

    /// <summary>With all that raises it.</summary>
    public double getChapterGetCoin(double count) => count;

    public double getChapterGetHonor(double count) => count;

    /// <summary>In this stretch of the day.</summary>
    public double curCollectedHonor => 0;

    /// <returns>What was really added: there is a limit for each stage.</returns>
    public double addStageHonor(double count) => 0;

    public void addResource(int id, double count, RewardChannel? channel = null, bool temp = false, bool zeroPreserve = true) { }

    public void addInternalForce(double count, RewardChannel? channel = null, bool temp = false) { }

    public void statSpecTask(TaskParameters ps) { }
}
