using BCHDUI;

namespace Game.Events;

/// <summary>His history as a picture to pass on. Sharing gives nothing.</summary>
public sealed class BCHDShareWindow : BattleWindow<BCHDShareMainNode, BCHDShareNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.card.Show(new PlayerHistory(educationData, "#ffe100"));
        viewNode.okBtn.Clicked.Add(() => ShareScreenshotsTextHelper.Screenshots(viewNode.card, static picture =>
        {
            using (picture)
                ShareUtil.ShareImage(picture, null);
        }));
    }
}
