/*
 * Plays the dice board through taps on its page and checks where the walker ends, what a roll
 * costs and how rolls stop. The constructor enters as the mid player and opens the board's tab, so
 * each test starts there with its own `Page` and `Dice`. A tap rolls once and `HoldDice` starts
 * the auto roll. `PlayOut` then lets time pass and answers the windows that cells raise until the
 * caller's condition holds, without which a roll could wait forever for an answer.
 */
using TourUI;

namespace Game.Tests.Modes;

/// <summary>The board by taps, for a player alone.</summary>
public sealed class TourTests : GameTest
{
    public TourTests()
    {
        EnterAs(SamplePlayer.Mid);
        Tap("tabBtn3");
    }

    private TourMainNode Page => Main.uiNode.tourNode!;
    private int Dice => Hub.totalEnergy(Energy.Tour);

    [Fact]
    public void The_walker_follows_the_dice_until_every_kind_of_cell_has_been_presented()
    {
        HashSet<TourRewardType> cells = [], events = [];
        Main.tourRewardAction += cell =>
        {
            cells.Add(cell.type);
            events.Add(cell.diceRewardType);
        };
        Give("dice", 200);
        // Goes on until eight cell types have been met and both rob and ruin have come up as
        // events. The limit inside equals the 200 dice given above, and a roll at the normal rate
        // costs one.
        for (var (roll, place) = (0, 0); cells.Count < 8 || !events.IsSupersetOf([TourRewardType.rob, TourRewardType.ruin]); roll++)
        {
            Assert.True(roll < 200, $"after {roll} rolls he has only met {string.Join(' ', cells.Concat(events))}");
            Tap(Page.diceNode.btn);
            // The board is a ring of 40 cells: from 38 a throw of 5 leads to (38 + 5) % 40 = 3.
            // The step is read before the walk is played out, so the expected place is known
            // independently of where he stops.
            place = (place + Page.step) % 40;
            PlayOut(() => Page.isDiceIdle && Top == null);
            Assert.Equal((place, place), (Hub.tourDataRoot.index, Page.bg.heroNode.index));
            Assert.Equal(Page.rewardNodes[place].Center, Page.bg.heroNode.Position);
        }

        // The loop only counted types. This also fails if one of the eight lies outside the
        // numbers 1 to 8.
        Assert.Equal(Enumerable.Range(1, 8), cells.Select(static kind => (int)kind).Order());
        Assert.Null(Hub.getCurTourData());
        Play(3);
        Assert.Equal(Hub.totalLGPoint, Hub.resourceShowCount(Resource.LGPoint));
    }

    [Fact]
    public void Times_five_costs_five_and_too_few_dice_lower_it()
    {
        var (dice, silver) = (Dice, Hub.totalLGPoint);
        // Three taps bring the rate to X5, and changing it costs no dice.
        for (var taps = 0; taps < 3; taps++)
            Tap(Page.diceNode.btn.rateBtn);
        Assert.Equal(("X5", dice), (Page.diceNode.btn.rateBtn.rateLabel.Text, Dice));

        Tap(Page.diceNode.btn);
        Assert.Equal(dice - 5, Dice);
        PlayOut(() => Page.isDiceIdle);
        // The bounds come to 1870 and 5000 points, with the factor 5 taken from the rate.
        Assert.InRange(Hub.totalLGPoint - silver, 125 * 3 * 5 - 5, 125 * 8 * 5); // the first roll ends on an ingot

        // Two dice are left while the rate still asks for five, so the tap spends nothing: it
        // leads to two windows in turn, and the rate is back at 1 afterwards.
        Hub.costEnergy(Energy.Tour, Dice - 2);
        Tap(Page.diceNode.btn);
        Open<GetDiceWindow>().CloseBtnEvent();
        Open<MoreDiceWindow>();
        Assert.Equal((1, 2), (Hub.tourDataRoot.rate, Dice));
    }

    [Fact]
    public void A_source_of_dice_says_when_it_has_none_left()
    {
        Assert.Equal("0 0", Empty());
        Hub.statTaskParameters(new TaskParameters(60), TaskType.DTZXSC);
        Hub.ClaimAllTasks();
        var pack = Hub.storeDataRoot.getData(4013)!;
        // Buys until the pack's own limit reports its cooldown, so the test needs no number of
        // purchases.
        while (!pack.cost.limit.inCooldown)
            Hub.onBuyStoreItemSucc(pack, pack.cost);
        Assert.Equal("1 1", Empty());

        // Opens a new window at each call, so both pages show the state of that moment. The result
        // gives the tasks first and the store second, with 1 for a source that is empty.
        string Empty()
        {
            var window = Open(new MoreDiceWindow());
            var routes = window.viewNode;
            window.CloseBtnEvent();
            return $"{routes.taskNode.isEmpty.SelectedIndex} {routes.storeNode.isEmpty.SelectedIndex}";
        }
    }

    [Fact]
    public void The_auto_roll_runs_until_the_dice_are_gone()
    {
        Hub.costEnergy(Energy.Tour, Dice - 4);
        HoldDice();
        PlayOut(() => Top is MoreDiceWindow);
        Assert.Equal((0, "manual"), (Dice, Page.diceNode.btn.autoPage.SelectedPage));
    }

    [Fact]
    public void The_first_tap_on_the_house_only_stops_the_auto_roll()
    {
        var dice = Dice;
        HoldDice();
        // The roll under way still ends and has cost its one die, but neither another roll nor the
        // house follows. Only the second tap opens the house.
        Tap(Page.houseBtn);
        PlayUntil(() => Page.isDiceIdle);
        Assert.Equal((dice - 1, null), (Dice, Top));
        Tap(Page.houseBtn);
        Open<HouseWindow>();
    }

    [Fact]
    public void Dice_that_come_while_the_player_is_away_light_the_tab()
    {
        var badge = Main.redPointManager.getRedPointObj(RedPointKey.TourDice);
        // A die that comes while the board is open must not light the badge. The one given after
        // leaving does, and a visit to the board puts it out again.
        Give("dice", 1);
        Assert.False(badge.isRedPoint);
        Tap("tourBackBtn");
        Give("dice", 1);
        Assert.True(badge.isRedPoint);
        Tap("tabBtn3");
        Tap("tourBackBtn");
        Assert.False(badge.isRedPoint);
    }

    [Fact]
    public void A_roll_that_the_player_walks_away_from_ends_without_him()
    {
        Tap(Page.diceNode.btn);
        Press(Key.Escape);
        Assert.Equal(EduTab.None, Main.uiNode.eduTab);
        // Nobody taps here, so the roll must reach Over by itself. The walker starts on cell 0,
        // and the expected 8 needs the same throw in each run.
        Play(5);
        Assert.Equal((TourNodeStatus.Over, 8), (Page.status, Hub.tourDataRoot.index));
    }

    [Fact]
    public void Whoever_left_during_the_auto_roll_finds_every_button_working()
    {
        HoldDice();
        Press(Key.Escape);
        Play(5);
        CloseRewards();
        Tap("tabBtn3");
        Tap(Page.houseBtn);
        Open<HouseWindow>().CloseBtnEvent();
        PlayUntil(() => Top == null);
        Tap("tourBackBtn");
        Assert.Equal(EduTab.None, Main.uiNode.eduTab);
    }

    [Fact]
    public void A_task_to_throw_dice_leads_to_the_board()
    {
        Tap("tourBackBtn");
        Assert.True(Main.doTaskGuideActionByTaskType(TaskType.YL));
        Assert.Equal(EduTab.Tour, Main.uiNode.eduTab);
    }

    /// <summary>
    /// Touches the middle of the dice button and lets go only after 1.2 seconds, which makes it a
    /// hold instead of a tap. The check comes a frame after the release, so the auto roll must
    /// outlast the finger.
    /// </summary>
    private void HoldDice()
    {
        var place = Page.diceNode.btn.ToScreen(Page.diceNode.btn.Size / 2);
        Touch(InputKind.TouchBegan, place);
        Play(1.2f);
        Touch(InputKind.TouchEnded, place);
        Frames(1);
        Assert.Equal("auto", Page.diceNode.btn.autoPage.SelectedPage);
    }

    /// <summary>Confirms what the cells present.</summary>
    private void PlayOut(Func<bool> isDone)
    {
        // Gives up after 400 beats of 0.4 seconds, that is 160 seconds of play, and names the
        // state in which the board hangs.
        for (var beat = 0; !isDone(); beat++)
        {
            Assert.True(beat < 400, $"the board is stuck in {Page.status} under {Top}");
            Play(0.4f);
            // The guesses go round the twelve nodes, as beat 13 taps node 2. A window that is not
            // ready for a tap is left for a later beat only if its type is not handled by the last
            // branch, which presses Escape. That branch asks `isDone` again, so a window the
            // caller waits for stays open.
            if (Top is TourEventWindow)
                Tap("btn1");
            else if (Top is TourRobWindow { OnShowWindow: true })
                Tap($"guessNode{beat % 12 + 1}");
            else if (Top is TourRuinWindow { viewNode.Touchable: true } ruin)
                Tap(ruin.viewNode.list.GetItem(0)!);
            else if (Top != null && !isDone())
                Press(Key.Escape);
        }
    }
}
