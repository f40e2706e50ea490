using HDUI;

namespace Game.Events;

/// <summary>The card of a complete saying. The first attempt to share it claims the reward, whether or not it succeeds.</summary>
public sealed class HDSfShareWindow(HDSfPhaseData phaseData, Action? callBack = null) : BattleWindow<HDSfShareMainNode, HDSfShareNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var card = viewNode.contentNode;
        card.nameLabel.Text = LocalizedUtils.Format("大侠  {0}", Markup.Escape(educationData.playerData.showName));
        card.content.Url = phaseData.config.url ?? "";
        card.sloganLabel.Text = LocalizedUtils.StringForKey(phaseData.config.slogan);
        card.wordList.Fill(phaseData.config.wordList, static (HDSfWordNode node, HDSfWordConfig word) => node.reload(word));
        viewNode.rewardNode.reload(phaseData.reward?.reward);
        Scope.On(viewNode.shareBtn.Clicked, Share);
        Scope.On(viewNode.shareBtn2.Clicked, Share);
        Scope.OnRunEnd(educationData, phaseData.parent.parent, CloseBtnEvent);
        reloadBtn();
        viewNode.showAni.Play();
        UIEffect.Show("eft_ui_10", viewNode, viewNode.Size / 2, scale: 2)?.runRemoveActionByAnimation("ui3");
    }

    private void reloadBtn() =>
        viewNode.status.SelectedPage = phaseData.status == HDSfPhaseDataStatus.Claimed ? "claimed" : "unlocked";

    private void Share() => ShareScreenshotsTextHelper.Share(viewNode.contentNode, _ => OnShared());

    private void OnShared()
    {
        callBack?.Invoke();
        callBack = null;
        if (!IsDisposed)
            reloadBtn();
    }
}
