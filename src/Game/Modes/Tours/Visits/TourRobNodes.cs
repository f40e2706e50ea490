using EducationUI;

namespace TourUI;

/// <summary>A bag in a raid.</summary>
public partial class TourRobGuessNode
{
    /// <summary>Its content; null until it is opened.</summary>
    public TourRobProbConfig? robProb { get; private set; }

    public void reload(TourRobProbConfig robProb) => (this.robProb, icon.Url) = (robProb, robProb.url);

    /// <param name="rewardShowAction">Called when the content becomes visible.</param>
    /// <param name="cellShowAction">Called when the bag is open.</param>
    public void playShowAni(Action rewardShowAction, Action cellShowAction)
    {
        showAni.SetHook("rewardShowAction", rewardShowAction);
        showAni.SetHook("cellShowAction", cellShowAction);
        status.SelectedPage = "unlock";
        showAni.Play();
    }
}

/// <summary>A possible result of a raid: its reward, and a slot for each bag that it needs.</summary>
public partial class TourRobRewardCellNode
{
    private const float EffectScale = 2;

    public void reload(EducationNode educationNode, TourData tourData, TourRobProbConfig robProb)
    {
        var drawn = tourData.diceRewardData!;
        var loot = drawn.rewardList * (robProb.rate * (tourData.rate * educationNode.mainData.tourDataRoot.rate));
        node.countLabel.Text = ObjectConvert.toMPLString(loot[0].count);
        node.list.Fill(Enumerable.Repeat(robProb.url, drawn.config.rob!.count), static (TourRobRewardNode slot, string url) =>
            (slot.icon.Url, slot.statusPage.SelectedIndex) = (url, 0));
        status.SelectedIndex = 0;
    }

    /// <param name="count">Number of bags of this result that were found so far.</param>
    public void playShowAni(int count) => ((TourRobRewardNode)node.list.GetItem(count - 1)!).statusPage.SelectedIndex = 1;

    public void playCellAni(Action? onComplete) => showAni.Play(onComplete);

    public void playCompleteAni()
    {
        status.SelectedIndex = 1;
        UIEffect.Play("eft_ui_32", this, Size / 2, EffectScale);
        GameSoundManager.playSFX("Coins");
    }
}
