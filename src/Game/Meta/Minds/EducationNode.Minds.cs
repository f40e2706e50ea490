namespace EducationUI;

/// <summary>Collects the resources that inner arts give by themselves, and shows them together in one window.</summary>
public partial class EducationNode
{
    private const float showMindRewardDelay = 1.5f;
    private const float MindRewardCloseTime = 5;

    private SimpleRewardListConfig? mindRewardListConfig;
    private string? mindRewardDesc;
    private float mindRewardElapsed;

    /// <summary>Collects the inner arts that raise the attack in trials favouring this <see cref="WeaponCategory"/>.</summary>
    public Action<List<MindSkill>, int>? getMindSkillByPvpAttackRateAction { get; set; }

    /// <summary>
    /// Adds a resource to the window; the player has it already. The description becomes the title, unless the window shows what others gave, too.
    /// </summary>
    public void addShowMindReward(int id, double cnt, string key, SimpleRewardSource? source, string? mindRewardDesc)
    {
        if (mindRewardListConfig == null)
            (mindRewardListConfig, this.mindRewardDesc, mindRewardElapsed) = ([], mindRewardDesc, 0);
        else if (this.mindRewardDesc != mindRewardDesc)
            this.mindRewardDesc = null;
        mindRewardListConfig.addResource2(id, cnt, key, source);
    }

    public void updateMind(float dt)
    {
        if (mindRewardListConfig != null && (mindRewardElapsed += dt) >= showMindRewardDelay)
            showMindReward();
    }

    public void showMindReward()
    {
        if (mindRewardListConfig == null)
            return;

        var window = new RewardWindow(mindRewardListConfig) { title2 = mindRewardDesc };
        mindRewardListConfig = null;
        if (uiNode.eduTab == EduTab.None && battleObject.isNormalBattle)
            window.autoCloseTime = MindRewardCloseTime;

        var popups = PopupManager.Instance;
        if (UIRoot.Instance.TopWindow is not OfflineRewardWindow)
        {
            popups.ShowWindow(window);
            return;
        }

        // Merges with a window that is already waiting: its resources aren't counted on screen until a window shows them.
        window.reward.add(popups.showMindRewardWindow?.reward);
        popups.showMindRewardWindow?.Dispose();
        popups.showMindRewardWindow = window;
        Announce(PopupNodeOption.ShowMindRewardWindow);
    }

    public void onResetMind(MindData mindData) => PopupManager.Instance.ShowWindow(new MindResetResultWindow(mindData));

    private void startMind() => Scope.Listen(mainData, it =>
    {
        it.resetMindEvent += onResetMind;
        it.popupMindPackAction += OfferPack;
    });
}
