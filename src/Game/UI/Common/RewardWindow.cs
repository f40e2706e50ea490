using EducationUI;
using Engine.UI;
using Game.Battle.Stages;
using Game.Meta.Equipments;
using Game.Meta.Rewards;

namespace Game.UI.Common;

/// <summary>Shows what the player got.</summary>
// TODO: windows - the reward window
public sealed class RewardWindow(SimpleRewardListConfig reward, Action? callback) : WindowWithoutLayout
{
    /// <summary>The player has won a trial; there may be a hidden one behind it.</summary>
    public event Action<TrialStageObject>? mysteryTrialCheckEvent;

    public SimpleRewardListConfig reward { get; } = reward;

    public string? title { get; set; }

    public string? title2 { get; set; }

    public string? closeBtnTitle { get; set; }

    public string? noRewardText { get; set; }

    /// <summary>Calls back when the window begins to close, not when it is gone.</summary>
    public bool immediateCallBack { get; set; }

    public string bgType { get; set; } = "normal";

    /// <summary>"normal" for a list, "detail" for a single thing.</summary>
    public string type { get; set; } = "normal";

    public bool needPopAni { get; set; }

    public bool needAdvancedAni { get; set; }

    /// <summary>Seconds.</summary>
    public float autoCloseTime { get; set; }

    /// <summary>What the player may double by watching something.</summary>
    public int adsType { get; set; }

    public TrialStageObject? trialObj { get; set; }

    /// <summary>What a trial has to say about its result.</summary>
    public UIComponent? otherContentNode { get; set; }

    protected override void OnShown()
    {
        if (needAdvancedAni)
            PutOn();
        base.OnShown();
    }

    protected override void Answer()
    {
        if (trialObj != null)
            mysteryTrialCheckEvent?.Invoke(trialObj);
        Collect();
        callback?.Invoke();
    }

    /// <summary>Money flies to its counter, which shows it only then.</summary>
    private void Collect()
    {
        if (EducationNode.Instance is not { } main)
            return;

        for (var i = 0; i < reward.count; i++)
        {
            if (reward[i].rewardType == SimpleRewardType.Resource)
                main.runResourceCollectAnimation(main, reward[i].rewardId, reward[i].count);
        }
    }

    /// <summary>What the hero just got he wears at once, if he has nothing there.</summary>
    private void PutOn()
    {
        for (var i = 0; i < reward.count; i++)
        {
            if (reward[i].rewardInstance is EquipmentInstance item)
                EducationNode.Instance?.mainData.equipEquipment(item);
        }
    }
}
