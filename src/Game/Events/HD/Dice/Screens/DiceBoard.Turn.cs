/*
 * Takes a dice board through a turn, from the click on the dice button until the board is at rest
 * again. A paid or free throw leads through ShowThrow to the confirmation and then to Walk, which
 * reports the step to the data and moves the figure. The results of that step collect in
 * eventDatas, and processNextEvent shows them one by one until the list is empty. An adventure may
 * start another walk, which comes back into the same loop. The status decides which clicks and tea
 * break results still count.
 */
namespace Game.Events;

/// <summary>
/// The board is at rest, the die is rolling, the player has to confirm it, or the figure walks and results are shown.
/// </summary>
public enum DiceBoardStatus { Over, Prepare, PrepareOver, Hero }

/// <summary>
/// One turn: throw the die, perhaps throw it again, walk, and see the rewards, which were given at the start of the walk.
/// </summary>
partial class DiceBoard
{
    private const float DieRest = 0.8f;
    private const float FlipGap = 1 / 15f;
    private const float AfterFlips = 0.2f;

    /// <summary>
    /// Results not yet shown. The listener in StartTurns adds them; each is removed just before its
    /// window opens, so that it is shown once.
    /// </summary>
    private readonly List<DiceEventData> eventDatas = [];
    private AdsUtils? freeAdsUtils;

    /// <summary>The lap whose tiles the cells show. The data is ahead of it while the figure is walking.</summary>
    private int shownLap;

    public DiceBoardStatus status
    {
        get;
        private set
        {
            field = value;
            // Input is let through only at rest and while the throw awaits confirmation. The
            // enum's numeric values select the page of the throw node, so their order must match
            // its pages.
            window.Touchable = value is DiceBoardStatus.Over or DiceBoardStatus.PrepareOver;
            Throw.page.SelectedIndex = (int)value;
        }
    }

    private bool IsFreeThrowNext => Look.FreeThrowScene != null && Event.hdPoint < 1 && Content.OffersFreeThrow;

    protected override void OnSelected(bool isSelected)
    {
        if (isSelected && status == DiceBoardStatus.Over)
            ResumeTurn();
    }

    private void StartTurns()
    {
        var rollAdsUtils = Scope.AddAds(Look.RerollScene, playAdsResult);
        Scope.On(Throw.adsBtn.Clicked, rollAdsUtils.btnEvent);
        if (Look.FreeThrowScene is { } scene)
            freeAdsUtils = Scope.AddAds(scene, playDiceAdsResult);
        Scope.EveryFrame(Walker.updateDice);
        Scope.Listen(educationData, it => it.hdDiceRewardEvent += (data, result) =>
        {
            // The event is raised on the shared data, so results of other events are filtered out.
            if (data == Event)
                eventDatas.Add(result);
        });
    }

    /// <summary>Continues a turn that was open when the game or the window last closed.</summary>
    private void ResumeTurn()
    {
        // A die thrown but not yet walked is only shown again. Going through ThrowDie would throw
        // a new one.
        if (Content.ThrownStep > 0)
        {
            ShowThrow();
        }
        else if (Content.IsAdventureDue)
        {
            status = DiceBoardStatus.Hero;
            Scope.After(DieRest, ShowAdventure);
        }
    }

    private void onThrowDiceEvent()
    {
        if (status != DiceBoardStatus.Over)
            return;

        if (Event.hdPoint > 0)
        {
            educationData.removeHDCount(1, Event);
            ThrowDie();
        }
        else if (IsFreeThrowNext)
        {
            // IsFreeThrowNext requires a FreeThrowScene, the same condition under which StartTurns
            // creates this object.
            freeAdsUtils!.btnEvent();
        }
        else
        {
            Toast.Show(Look.NoDice);
        }
    }

    private void playDiceAdsResult(bool result)
    {
        // The result arrives later than the click, so the status is checked again before the throw
        // is counted.
        if (!result || status != DiceBoardStatus.Over)
            return;

        educationData.addDiceFreeAdsCount(Event);
        ThrowDie();
    }

    private void playAdsResult(bool result)
    {
        // A new throw can replace the old one only until it is confirmed; once the figure walks, a
        // late result is dropped.
        if (!result || status != DiceBoardStatus.PrepareOver)
            return;

        educationData.addDiceRollAdsCount(Event);
        ThrowDie();
    }

    private void ThrowDie()
    {
        educationData.ThrowDie(Event);
        ShowThrow();
    }

    private void ShowThrow()
    {
        status = DiceBoardStatus.Prepare;
        Scope.After(Throw.Roll(Content.ThrownStep) + DieRest, () =>
        {
            // Must come before the call below, because onConfirmBtnEvent ignores any other status.
            // With no throws left, the figure sets off without a question.
            status = DiceBoardStatus.PrepareOver;
            if (Content.rollLimit.remainCount < 1)
                onConfirmBtnEvent();
            else
                Throw.Ask(Content.ThrownStep, Content.rollLimit);
        });
    }

    private void onConfirmBtnEvent()
    {
        if (status == DiceBoardStatus.PrepareOver)
            Walk(Content.ThrownStep);
    }

    private void Walk(int step, bool passReward = false)
    {
        status = DiceBoardStatus.Hero;
        // Without a step, or when addDiceStep returns false, the figure stays put and the waiting
        // results are shown at once.
        if (step != 0 && educationData.addDiceStep(Event, step, passReward))
            Walker.moveToIndex(step, afterMoveEvent);
        else
            processNextEvent();
    }

    private void afterMoveEvent(bool passStart)
    {
        // The figure reports true on the start cell. The lap's reward is then shown before the new
        // tiles, and it is found by shownLap before DealNextMap raises that number.
        if (!passStart)
            processNextEvent();
        else if (eventDatas.Find(result => result.finishCount == shownLap) is { } lap)
            ShowReward(lap, DealNextMap);
        else
            DealNextMap();
    }

    private void DealNextMap()
    {
        if (IsDisposed)
            return;

        // The index uses the lap number before it is raised. With three maps, lap 1 is followed by
        // diceMapList[1] and lap 3 by diceMapList[0].
        var tiles = Content.diceMapList[shownLap++ % Content.diceMapList.Count].instanceDatas;
        tiles.ForEach(tile => Scope.After((tile.index + 1) * FlipGap, () => rewardNodes[tile.index].reloadByAni(Look, tile)));
        // Waits for the last flip: with 16 tiles that one starts after 16/15 s, and the figure
        // goes on after about 1.27 s. If no steps are left, continueMove reports false, which
        // leads to processNextEvent.
        Scope.After(tiles.Count * FlipGap + AfterFlips, () =>
        {
            OnDealt();
            Walker.continueMove();
        });
    }

    private void processNextEvent()
    {
        if (IsDisposed)
            return;

        // The lowest rewardType goes first, and among equals the one that came first. An empty
        // list gives null and ends the turn.
        switch (eventDatas.MinBy(static result => result.rewardType))
        {
            case null:
                status = DiceBoardStatus.Over;
                break;
            case { rewardType: DiceEventKind.Adventure } adventure:
                eventDatas.Remove(adventure);
                ShowAdventure();
                break;
            case var paid:
                ShowReward(paid, processNextEvent);
                break;
        }
    }

    private void ShowReward(DiceEventData result, Action then)
    {
        eventDatas.Remove(result);

        // A frame later, so that the window which leads on has begun to close.
        var shown = new RewardWindow(result.reward, () => Scope.After(0, then)) { adsType = result.canDoubleAds ? Look.DoublingAds : RewardAdsType.None };
        if (result.rewardType == DiceEventKind.Lap)
        {
            (shown.showName, shown.bgType) = (true, Look.LapBackground);
            shown.title2 = LocalizedUtils.Format("已经过起点{0}次，获得奖励:", result.finishCount);
        }

        Open(shown);
    }

    private void ShowAdventure()
    {
        // An adventure that is missing from the config or has no options is skipped, so the turn
        // can't get stuck on it.
        if (Content.config.diceEvent.GetValueOrDefault(Content.eventId) is { optionList.Count: > 0 } adventure)
            Open(new DiceAdventureChoseWindow(Look, Event, adventure, popAdventureResultWindow));
        else
            processNextEvent();
    }

    private void popAdventureResultWindow(StageRewardOption option)
    {
        // An answer without an effect goes straight on to the next result. On a disposed board
        // processNextEvent returns at once.
        if (!IsDisposed && OutcomeOf(option) is ({ } effect, var isLucky))
        {
            Open(new DiceAdventureResultWindow(Look, Event, option, effect, isLucky, () => Apply(effect))
            {
                Picture = Content.config.diceEvent.GetValueOrDefault(Content.eventId)?.picture,
            });
        }
        else
            processNextEvent();
    }

    private void Apply(HDEventEffectConfig effect)
    {
        if (IsDisposed)
            return;

        var instance = educationData.addDiceEvent(Event, effect.id);
        if (effect.type is not (HDEventEffectType.move or HDEventEffectType.moveReward))
        {
            processNextEvent();
            return;
        }

        // Only the two move effects get here; the others are just recorded. The step may be
        // negative: from cell 2, a step of -5 is cut to -1 by the figure, which stops on cell 1.
        educationData.triggerDiceEventEffect(instance);
        Walk(effect.step, passReward: effect.type == HDEventEffectType.moveReward);
    }
}
