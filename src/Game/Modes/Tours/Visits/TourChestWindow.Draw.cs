using TourUI;

namespace Game.Modes;

/// <summary>The animation of a draw: a light runs over the cards, then a friend flies to his multiplier or a key to the chest.</summary>
public sealed partial class TourChestWindow
{
    public const string Figure = "eft_ui_30";

    private const float ChestScale = 1.7f;
    private const int Highlights = 6;
    private const float HighlightTime = 0.2f;
    private const float CountUpTime = 0.5f;

    private SkeletonAnimation chestSa = null!;

    public bool IsDrawing { get; private set; }

    private void Chase(TourChestCellNode picked, Action<TourChestCellNode> then)
    {
        var chase = UIAction.createSequence(viewNode);
        for (var shown = 0; shown < Highlights; shown++)
            chase.Call(() => Highlight(cellNodes.getRandomOne())).Wait(HighlightTime);
        chase.Call(() =>
        {
            Highlight(picked);
            then(picked);
        });
    }

    private void Highlight(TourChestCellNode? lit) =>
        cellNodes.ForEach(card => card.selectStatus.SelectedIndex = card == lit ? 1 : 0);

    private void SendFriend(TourChestCellNode card)
    {
        var avatar = card.avatarNode;
        var rate = viewNode.rateNode.rateList.GetItem(Math.Min(currentSelectFriendCount, Rates.Count - 1))!;
        card.SortingOrder = currentSelectFriendCount + 1; // he flies over the other cards
        UIAction.createSequence(card)
            .Append(UITweenConvert.scaleTo(avatar, new Vector2(2), 0.3f))
            .Append(UITweenConvert.scaleTo(avatar, new Vector2(1.5f), 0.3f))
            .Call(() => Highlight(null))
            .Append(UITweenConvert.scaleTo(avatar, new Vector2(0.3f), 0.3f))
            .Join(UITweenConvert.moveTo(avatar, rate.ConvertTo(rate.Size / 2, card) - avatar.Size / 2, 0.3f))
            .Call(() => RaiseRate(card));
    }

    private void RaiseRate(TourChestCellNode card)
    {
        var before = Silver;
        currentSelectFriendCount++;
        var (after, passed) = (Silver, 0f);
        ShowRates();
        viewNode.raiseAni.Play();
        card.TurnIntoKey();
        GameSoundManager.playSFX("Coins");
        Scope.Fresh(nameof(RaiseRate)).EveryFrame(dt =>
        {
            passed += dt;
            ShowSilver(double.Lerp(before, after, Math.Min(passed / CountUpTime, 1)));
            if (passed < CountUpTime)
                return;

            IsDrawing = false;
            Scope.Drop(nameof(RaiseRate));
        });
    }

    private void SendKey(TourChestCellNode card)
    {
        card.showStatus.SelectedPage = "None";
        var key = UIEffect.Show(Figure, viewNode, card.ConvertTo(card.keyGraph.Position, viewNode), TourChestCellNode.KeyScale)!;
        var flying = key.graph!;
        flying.SortingOrder = Cards + 1;
        UIAction.createSequence(card)
            .Append(UITweenConvert.moveTo(flying, viewNode.guessNode5.Center, 0.6f))
            .Append(UITweenConvert.moveTo(flying, viewNode.chestGraph.Position, 4 / 15f))
            .Call(static () => GameSoundManager.playSFX("ChestOpen"));
        Scope.After(Math.Max(key.setAnimation("ui3", false), chestSa.setAnimation("ui5", false)), () =>
        {
            if (paid != null) // he has not closed it himself
                CloseBtnEvent();
        });
    }
}
