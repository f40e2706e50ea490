using BCHDUI;

namespace Game.Events;

/// <summary>The player's history as a picture to share. Sharing gives no reward.</summary>
public sealed class BCHDShareWindow : BattleWindow<BCHDShareMainNode, BCHDShareNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.card.Show(new PlayerHistory(educationData, "#ffe100"));
        viewNode.okBtn.Clicked.Add(() => ShareScreenshotsTextHelper.Share(viewNode.card));
    }
}
