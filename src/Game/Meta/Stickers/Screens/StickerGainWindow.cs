using EquipmentUI;

namespace Game.Meta;

/// <summary>A letter opens and shows the new stickers one by one, then all together. A tap skips to the end.</summary>
public sealed class StickerGainWindow(List<StickerDataObj> stickerDataObjList, int stickerChestQuality)
    : PopupWindow<StickerGainMainNode, StickerGainNode>
{
    private const string Letter = "eft_ui_29";
    private const float LetterScale = 2.2f;

    /// <summary>Seconds by which a sticker appears before the letter has finished opening.</summary>
    private const float OpenLead = 0.45f;

    private const float StaySeconds = 0.7f;

    private SkeletonAnimation? letter;
    private float waitLeft;

    /// <summary>Seconds after which it closes by itself, once everything was shown; null waits for the player.</summary>
    public float? ClosesAfter { get; init; }

    protected override void OnInit()
    {
        BackgroundAlpha = FramelessAlpha;
        base.OnInit();
        viewNode.skipArea.Clicked.Add(showResult);
        viewNode.isAnim.SelectedIndex = 1;
        viewNode.sticker.Visible = false;
        letter = SkeletonAnimation_Init.getSkeletonAnimationGGraph(Letter, viewNode.letterGraph, LetterScale);
        var steps = Reveal().GetEnumerator();
        Scope.Fresh(nameof(Reveal)).EveryFrame(dt =>
        {
            waitLeft -= dt;
            if (waitLeft > 0)
                return;

            if (steps.MoveNext())
            {
                waitLeft = steps.Current;
                return;
            }

            showResult();
            if (ClosesAfter is { } seconds)
                Scope.After(seconds, CloseUnlessClosing);
        });
    }

    private void CloseUnlessClosing()
    {
        if (CanQuit())
            CloseBtnEvent();
    }

    /// <returns>The seconds to wait after each step.</returns>
    private IEnumerable<float> Reveal()
    {
        yield return PlayLetter(1) - 0.1f;
        foreach (var gain in stickerDataObjList)
        {
            viewNode.sticker.Visible = false;
            yield return PlayLetter(2) - OpenLead;
            viewNode.sticker.Visible = true;
            viewNode.sticker.ShowGain(gain);
            viewNode.stickerAnim.Play();
            yield return StaySeconds;
        }

        yield return PlayLetter(3);
    }

    private float PlayLetter(int step) => letter?.setAnimation($"ui{stickerChestQuality + 1}-{step}", false) ?? 0;

    private void showResult()
    {
        Scope.Drop(nameof(Reveal));
        viewNode.stickerAnim.Stop();
        viewNode.sticker.Visible = false;
        viewNode.isAnim.SelectedIndex = 0;
        Redeem([.. stickerDataObjList.Select(static gain => new SimpleRewardConfig(SimpleRewardType.Sticker, gain.stickerData.id, gain.count))]);
        viewNode.node.list.Fill(stickerDataObjList, static (StickerNode card, StickerDataObj gain) => card.ShowGain(gain));
    }
}
