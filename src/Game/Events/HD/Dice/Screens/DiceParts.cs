using EducationUI;

namespace DiceUI;

/// <summary>A cell of the board.</summary>
public sealed partial class DiceRewardNode
{
    public void reload(DiceLook look, HDDiceRewardData rewardData)
    {
        Scope.Renew();
        typePage.SelectedIndex = Math.Max((int)(rewardData.type - 1), 0);
        bg.Url = look.Picture(rewardData.high ? "CellHigh" : $"Cell{typePage.SelectedPage}");
        Scope.Listen(rewardData, it => it.changeRateEvent += reloadReward);
        reloadReward();

        void reloadReward()
        {
            itemNode.Visible = rewardData.rewardList != null;
            if (rewardData.rewardList is { } reward)
                itemNode.reload(reward);
            itemNode.hideBg.SelectedIndex = 1;
            mulPage.SelectedIndex = rewardData.rate > 1 ? 1 : 0;
            tipsLabel.Text = LocalizedUtils.Format("{0}倍", rewardData.Multiplier);
        }
    }

    /// <summary>Turns the cell over. Its content changes while it is seen edge on.</summary>
    public void reloadByAni(DiceLook look, HDDiceRewardData rewardData)
    {
        flipAni.SetHook("flipAction", () => reload(look, rewardData));
        flipAni.Play();
    }
}

/// <summary>The button that throws the die: for one of the player's dice, or for a tea break.</summary>
public sealed partial class DiceBtn
{
    public void reload(EducationNode educationNode, HDData hdData, Func<bool> isFreeThrowNext)
    {
        Scope.Renew(educationNode);
        AdsButtonObj.RegisterAdsButton(this);
        var freeLimit = hdData.currData!.freeLimit;
        resourceNode.Url = Resource.getResourceIcon(hdData.resourceType);
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadView());
        Scope.Listen(freeLimit, it => it.updateCountEvent += _ => reloadView());
        reloadView();

        void reloadView()
        {
            page.SelectedIndex = isFreeThrowNext() ? 1 : 0;
            isEnough.SelectedIndex = hdData.hdPoint > 0 || isFreeThrowNext() ? 1 : 0;
            diceLabel.Text = $"{ObjectConvert.toMPLString(hdData.hdPoint)}/1";
            adsCountLabel.Text = $"({freeLimit.remainCount}/{freeLimit.count})";
        }
    }
}

/// <summary>The die in the middle of the board, and the question whether to throw it again.</summary>
public sealed partial class DiceThrowNode
{
    private const float DieScale = 1.6f;

    private SkeletonAnimation diceSa = null!;

    /// <returns>Seconds until the die lies still.</returns>
    public float Roll(int step)
    {
        throwAni.Play();
        return diceSa.setAnimation($"ui{step}", false);
    }

    public void Ask(int step, HDLimitData rollLimit)
    {
        stepLabel1.Text = LocalizedUtils.Format("前进{0}步", step);
        remainLabel.Text = LocalizedUtils.Format("今日剩余{0}/{1}次", rollLimit.remainCount, rollLimit.count);
    }

    protected override void OnCreated() => diceSa = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_ui_13", diceGraph, DieScale)!;
}
