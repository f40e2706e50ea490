/*
 * Plays equipment windows at random and keeps a second set of books beside the game's own. Deliver
 * brings goods and opens a new ledger, then Visit picks a piece and one of the visit methods,
 * which opens a window and passes its clicks to Step. There the click is booked from what the
 * screen showed, the ledger is audited against the hub, and the worth before and after is compared
 * to catch a profit. After each session the game restarts, and the equipment must read the same as
 * before.
 */
using EquipmentUI;

namespace Server.Tests;

/// <summary>
/// A long random walk through the windows that upgrade, merge and dismantle equipment. Windows are used in the frame in which
/// they open, and a double click is two clicks in that frame.
/// </summary>
public sealed class EquipmentLedgerTests : GameTest
{
    /// <summary>
    /// Steps is the total over both sessions, so each has 5000. MostPieces limits the pieces that
    /// are not worn.
    /// </summary>
    private const int Steps = 10_000, Sessions = 2, StepsPerDelivery = 100, MostPieces = 150;

    /// <summary>Few kinds, so that copies meet: swords of one to six stars, set gear, and every material.</summary>
    private static readonly int[] Kinds =
        [2100, 2200, 2209, 2300, 2301, 2400, 2405, 2500, 2600, 11211, 11311, 11411, 17000, 17001, 17002, 17003, 17004, 17005];

    /// <summary>
    /// The fixed seed lets a failure be repeated: the draws come in the same order in each run.
    /// </summary>
    private readonly Random dice = new(1);
    /// <summary>
    /// Counts the steps that were really taken, by name; refused ones add 0.
    /// </summary>
    private readonly Dictionary<string, int> done = [];
    /// <summary>
    /// Replaced at each delivery, because it knows only what was owned when it was made.
    /// </summary>
    private EquipmentLedger ledger = null!;
    /// <summary>
    /// Counts refused steps as well and runs on across the sessions.
    /// </summary>
    private int steps;

    /// <summary>
    /// A new list at each call, so pieces can be removed from the hub while a caller goes through
    /// it.
    /// </summary>
    private static List<EquipmentInstance> Owned => [.. Hub.equipmentDataRoot.dataList.SelectMany(static kind => kind.instanceDatas)];

    [Fact]
    public void Nothing_appears_or_vanishes_unannounced_and_no_circle_of_steps_pays()
    {
        LaunchAs(SamplePlayer.Mid);
        Owned.FindAll(static piece => !piece.equiped).ForEach(static piece => Hub.removeEquipmentInstance(piece));
        ledger = new EquipmentLedger(Hub);
        // Entries listed twice are drawn twice as often.
        Action<EquipmentInstance>[] visits = [Level, Level, Star, Star, Feed, Feed, Smith, Refine, Merge, Dismantle, Reset];
        for (var session = 1; session <= Sessions; session++)
        {
            CacheManager.AddPackage("EquipmentUI"); // as the open tab would: else every window reads it anew
            while (steps < Steps * session / Sessions)
            {
                Deliver();
                // A visit may take no step or many, so a round can run past its 100. The windows
                // are closed after each visit, so the next starts without leftovers.
                for (var until = steps + StepsPerDelivery; steps < until; Popups.HideAllWindow())
                    Visit(OneOf(visits));
            }

            var before = Describe();
            ComeBack(TimeSpan.FromSeconds(5));
            Popups.HideAllWindow();
            // Frames passed during the restart, so gold may have grown; all other resources have
            // to match.
            ledger.AcceptLoot(Hub);
            ledger.Audit(Hub, $"restart {session}");
            Assert.Equal(before, Describe());
        }

        string[] kinds = ["level", "levels", "star", "feed", "smith", "refine", "merge", "keys", "dismantle", "reset", "smith reset"];
        // A walk that hardly ever managed some kind of step would pass without having tested it.
        Assert.All(kinds, kind => Assert.True(done.GetValueOrDefault(kind) >= 10, $"{kind}: only {done.GetValueOrDefault(kind)} times"));
    }

    /// <summary>
    /// Sorted as text, so that a different order after the restart does not count as a change.
    /// </summary>
    private static List<string> Describe() =>
    [
        .. Owned.Select(static piece => $"{piece.uniqueKey} {piece.quality} {piece.level} {piece.totalSkillLevel} {piece.smithLevel} "
            + $"{piece.isProtected} {piece.suitId} {Hub.getRewardByResetEquipmentSmith(piece).Sum(static entry => entry.count)}").Order(),
    ];

    private static T Show<T>(T window) where T : Window
    {
        Popups.ShowWindow(window);
        // Lets the window take clicks at once, in the frame in which it opens.
        window.Touchable = true;
        return window;
    }

    private static bool IsFree(EquipmentInstance piece) => piece is { equiped: false, isProtected: false };

    /// <summary>A price as its label shows it; the label must be the rounded form of the exact one.</summary>
    private static double Shown(string label, double exact)
    {
        Assert.Equal(ObjectConvert.toMPString(exact), label);
        return exact;
    }

    /// <summary>Taps every cell in sight, worn and locked ones too, and returns those that the window has ticked.</summary>
    private static List<EquipmentInstance> TapCells(UIList list, int most)
    {
        // The layout is brought up to date before the cells are read, and again after the clicks.
        // The cells are copied first because a click may change the list.
        list.LayoutNow();
        foreach (var cell in list.Children.OfType<SpareCell>().Take(most).ToList())
            cell.Clicked.Raise();
        list.LayoutNow();
        List<EquipmentInstance> ticked = [.. list.Children.OfType<SpareCell>()
            .Where(static cell => cell.GetController("isSelected")!.SelectedIndex == 1).Select(static cell => cell.instance!)];
        // Worn and locked pieces were tapped too, so this proves that the window refused them.
        Assert.All(ticked, static spare => Assert.True(IsFree(spare)));
        return ticked;
    }

    private T OneOf<T>(IReadOnlyList<T> choices) => choices[dice.Next(choices.Count)];

    /// <summary>Income from outside the walk. Funds are at times too small, so that windows also have to refuse.</summary>
    private void Deliver()
    {
        // Shuffled before the skip, so that chance decides which 150 loose pieces stay.
        foreach (var piece in Owned.Where(static piece => !piece.equiped).OrderBy(_ => dice.Next()).Skip(MostPieces))
            Hub.removeEquipmentInstance(piece);
        // The first batch is one of 18000, 18100 and so on to 18400; the other three come from
        // Kinds.
        for (var batch = 0; batch < 4; batch++)
            Give($"equipment{(batch == 0 ? 18000 + 100 * dice.Next(5) : OneOf(Kinds))}", 5);
        Hub.setEquipmentProtected(OneOf(Owned), dice.Next(2) == 0);
        // Adding the target less the holding sets the exact amount: with 500 owned and 30 drawn,
        // it adds -470.
        foreach (var id in (int[])[Resource.Iron, Resource.CommonForgeMat1, Resource.CommonForgeMat2, Resource.CommonForgeMat3])
            Hub.addResource(id, OneOf([30, 3000, 300_000, 300_000]) - Hub.resourceCount(id));
        Hub.addResource(OneOf([Resource.ResetStone1, Resource.ResetStone2]), 1);
        Hub.addResource(Resource.Key1, 30);
        Frames(1);
        Popups.HideAllWindow();
        // The old ledger knows nothing of this income and would fail the next audit.
        ledger = new EquipmentLedger(Hub);
    }

    /// <summary>Two visits in three are to a piece that is worn or was raised before, so that some get far.</summary>
    private void Visit(Action<EquipmentInstance> visit)
    {
        var anyWillDo = dice.Next(3) == 0;
        // OneOf needs at least one choice. Worn pieces survive each delivery, which keeps this
        // list from running empty.
        visit(OneOf(Owned.FindAll(piece => !piece.isMaterial && (anyWillDo || piece.hasEdu || piece.equiped))));
    }

    /// <param name="act">Clicks, books what the screen said, and tells whether the step was taken.</param>
    private bool Step(string name, EquipmentInstance piece, Func<bool> act)
    {
        // Taken before the clicks, for comparison. The act has to book its own payments and gains,
        // since the audit right after it compares the ledger with the hub.
        var (worth, stones) = (ledger.WorthWith(Hub, piece), ledger.StonesLeft);
        var wasTaken = act();
        var step = $"step {++steps}, {name} of {piece.uniqueKey}";
        ledger.Audit(Hub, step);
        // A step that used a reset stone may gain, because stones run out. Any other must not
        // raise the worth; 0.001 allows for rounding.
        if (ledger.StonesLeft == stones && ledger.WorthWith(Hub, piece) - worth is > 0.001 and var profit)
            Assert.Fail($"{step} makes a profit of {profit}");
        done[name] = done.GetValueOrDefault(name) + (wasTaken ? 1 : 0);
        return wasTaken;
    }

    private void Click(UIObject button)
    {
        // The upper bound is exclusive, so this gives one click or two.
        for (var clicks = dice.Next(1, 3); clicks > 0; clicks--)
            button.Clicked.Raise();
    }

    /// <summary>Each click on the single level is a purchase of its own.</summary>
    private void Level(EquipmentInstance piece)
    {
        if (piece.isMaxLevel)
            return;

        var view = Show(new EquipmentUpgradeWindow(piece)).viewNode;
        // Up to 39 purchases, ending at the first refusal.
        for (var clicks = dice.Next(40); clicks > 0 && Step("level", piece, BuyOne); clicks--) { }
        if (view.hasYiJian.SelectedPage == "YES")
            Step("levels", piece, BuyAll);

        bool BuyOne()
        {
            // Read before the click, which changes both the level and the price.
            var (level, price) = (piece.level, Shown(view.btn.resourceLabel.Text, piece.cost));
            var can = !piece.isMaxLevel && view.btn.isEnough.SelectedIndex == 1;
            view.btn.Clicked.Raise();
            // A refused click books 0, so the audit also proves that it cost nothing.
            ledger.Pay(Resource.Iron, can ? price : 0);
            Assert.Equal(level + (can ? 1 : 0), piece.level);
            return can;
        }

        bool BuyAll()
        {
            var (level, label, title) = (piece.level, view.yjBtn.resourceLabel.Text, view.yjBtn.Text);
            Click(view.yjBtn);
            // The price covers the levels really gained: from 3 to 6 it adds the costs at 3, 4 and
            // 5. The label was read before the click, so a second click that bought more would
            // fail here.
            ledger.Pay(Resource.Iron, Shown(label, Math.Floor(Enumerable.Range(level, piece.level - level).Sum(piece.getOriginCostByLevel))));
            Assert.Equal($"升至{piece.level}級", title);
            return true;
        }
    }

    private void Star(EquipmentInstance piece)
    {
        // A piece that is not ready is still tried now and then, to see the window refuse it.
        if (!Hub.checkEquipCanUpgradeStar(piece) && (!piece.isMaxLevel || piece.isMaxQuality || dice.Next(3) > 0))
            return;

        var view = Show(new EquipmentStarWindow(piece)).viewNode;
        view.materialList.GetItem(0)!.Clicked.Raise();
        var picker = ((EquipmentMaterialWindow)Top!).viewNode;
        var spares = TapCells(picker.list, most: 7);
        picker.btn.Clicked.Raise();
        Step("star", piece, () =>
        {
            // A piece with 3 stars needs 4 copies. On a double click the second must take nothing,
            // as one set is booked.
            var (stars, can) = (piece.quality, spares.Count == piece.quality + 1);
            Click(view.btn);
            ledger.Pay(can ? spares : []);
            Assert.Equal(stars + (can ? 1 : 0), piece.quality);
            return can;
        });
    }

    private void Feed(EquipmentInstance piece)
    {
        if (!Hub.checkEquipCanUpgradeSkill(piece))
            return;

        var view = Show(new EquipmentUpgradeSkillWindow(piece)).viewNode;
        view.btn.Clicked.Raise();
        // The click need not open the picker; without it there is nothing to feed.
        if (Top is not EquipmentUpgradeSkillMaterialWindow picker)
            return;

        var spares = TapCells(picker.viewNode.list, most: dice.Next(1, 7));
        picker.CloseBtnEvent();
        Step("feed", piece, () =>
        {
            var levels = piece.totalSkillLevel;
            Click(view.btn);
            ledger.Pay(spares);
            // Each spare gives one or two levels, so three spares raise the total by 3 to 6.
            Assert.InRange(piece.totalSkillLevel - levels, spares.Count, 2 * spares.Count);
            return spares.Count > 0;
        });
    }

    private void Smith(EquipmentInstance piece)
    {
        if (piece.NextSmithMaterials == null || dice.Next(3) > 0)
            return;

        var window = Show(new EquipmentSmithWindow(piece));
        var view = window.viewNode;
        // The smith window stays open for all tries, while anything a try has opened above it is
        // closed.
        for (var tries = dice.Next(1, 8); tries > 0 && piece.NextSmithMaterials != null && Step("smith", piece, Forge); tries--)
            Popups.HideAllWindow(exclude: window);

        bool Forge()
        {
            var slots = view.materialList.Children.OfType<EquipmentSmithMaterialNode>().ToList();
            foreach (var slot in slots)
            {
                slot.Clicked.Raise();
                var picker = (EquipmentSmithSelectMaterialWindow)Top!;
                picker.viewNode.selectBtn.Clicked.Raise();
                picker.CloseBtnEvent();
            }

            // Read before the click, while the slots still hold what will be paid.
            var spares = slots.SelectMany(static slot => slot.matObj.materialList).ToList();
            var (level, price) = (piece.smithLevel, Shown(view.btn.resourceLabel.Text, piece.smithUpgradeCost));
            var can = !view.btn.Greyed && view.btn.isEnough.SelectedIndex == 1;
            // Set before each try, since later tries use the same window again.
            window.Touchable = true;
            Click(view.btn);
            ledger.Pay(piece.smithUpgradeCostType, can ? price : 0);
            ledger.Pay(can ? spares : []);
            Assert.Equal(level + (can ? 1 : 0), piece.smithLevel);
            return can;
        }
    }

    /// <summary>Each click is a try of its own.</summary>
    private void Refine(EquipmentInstance piece)
    {
        // Only the first place is refined, and only if it already holds an ability.
        if (!piece.isSmith || piece.smith!.levelList[0] is not { currentAbilityInstance: { } affix } place)
            return;

        var button = Show(new EquipmentSmithChangeRateWindow(piece, place)).viewNode.changeBtn;
        // Read once for all tries, so the price must not change from one to the next.
        var price = affix.getCrCost()!;
        Assert.Equal(ObjectConvert.toMPLString(price.count), button.resourceLabel.Text);
        for (var clicks = dice.Next(1, 120); clicks > 0 && Step("refine", piece, Try); clicks--) { }

        bool Try()
        {
            // Decided before the click: at the highest value, or with too little to pay, the click
            // must change nothing.
            var can = !place.isReachCrMaxVal && Hub.resourceCount(price.rewardId) >= price.count;
            button.Clicked.Raise();
            ledger.Pay(price.rewardId, can ? price.count : 0);
            return can;
        }
    }

    /// <summary>The animation is left out: the hub is asked as it would be in the middle of it.</summary>
    private void Merge(EquipmentInstance bystander)
    {
        if (dice.Next(3) > 0)
            return;

        // Takes a random recipe that can be filled from free pieces. Those without material always
        // qualify and lead to the keys.
        var recipe = Hub.equipmentDataRoot.mergeList.OrderBy(_ => dice.Next()).First(static recipe => recipe.material.Count == 0
            || Hub.getEquipmentMaterialsByEquipMerge(recipe.material[0]).Count(IsFree) >= recipe.material.Count);
        if (recipe.material.Count == 0)
        {
            Step("keys", bystander, () => MergeKeys(recipe));
            return;
        }

        var picker = Show(new EquipMergeMaterialWindow(recipe.material, recipe));
        // Ticks enough for one set or two.
        var spares = TapCells(picker.viewNode.list, most: recipe.material.Count * dice.Next(1, 3));
        picker.CloseBtnEvent();
        // Whole division drops the rest: with 3 to a set and 5 ticked, 5 / 3 * 3 keeps 3.
        spares = [.. spares.Take(spares.Count / recipe.material.Count * recipe.material.Count)]; // it takes only whole sets
        Step("merge", bystander, () =>
        {
            if (spares.Count == 0 || !recipe.IsComplete)
                return false;

            ledger.Pay(spares);
            ledger.GetPieces(recipe.config.resultId, spares.Count / recipe.material.Count);
            Hub.mergeEquipment(recipe);
            // The second call stands for a double click and must do nothing, as the ledger books
            // the result once.
            Hub.mergeEquipment(recipe);
            return true;
        });
        // The recipe belongs to the hub and outlives the window, so pieces left in its slots would
        // turn up in a later visit.
        foreach (var slot in recipe.AllSlots.Where(static slot => slot.selectedInstance != null))
            Hub.removeEquipMergeDataInstance(slot, slot.selectedInstance!);
    }

    private bool MergeKeys(EquipMergeData recipe)
    {
        var price = recipe.config.cost[0];
        var can = Hub.resourceCount(price.rewardId) >= price.count;
        Main.mergeResource(recipe);
        // The result is booked from the recipe, and nothing is booked when the funds were short.
        ledger.Pay(price.rewardId, can ? price.count : 0);
        ledger.Get(can ? recipe.config.result : []);
        return can;
    }

    private void Dismantle(EquipmentInstance bystander)
    {
        if (dice.Next(6) > 0)
            return;

        var view = Show(new EquipmentDisassemblyWindow(bystander.config.type)).viewNode;
        var spares = TapCells(view.list, most: dice.Next(1, 4));
        Step("dismantle", bystander, () =>
        {
            ledger.Pay(spares);
            // A negative payment is income. It is worked out before the click, while the pieces
            // still exist.
            ledger.Pay(Resource.Iron, -Math.Round(spares.Sum(Hub.getIronByDisassembleEquipment)));
            Click(view.btn);
            return spares.Count > 0;
        });
    }

    private void Reset(EquipmentInstance piece)
    {
        if (!piece.hasEdu)
            return;

        var window = Show(new EquipmentResetWindow(piece));
        var (view, ofSmith) = (window.viewNode, piece.isSmith && dice.Next(2) == 0);
        if (ofSmith)
            window.ShowSmithPage();
        // A stone is tried in a quarter of the cases in which the window offers one and the kind
        // is below Q6.
        var withStone = view.selectBoxList.ItemCount > 0 && piece.config.quality.id < EquipmentQuality.Q6 && dice.Next(4) == 0;
        if (withStone)
            view.selectBoxList.GetItem(0)!.Clicked.Raise();
        Step(ofSmith ? "smith reset" : "reset", piece, () =>
        {
            // The refund is booked from what the window shows before the click.
            ledger.Get(window.rewardList);
            // ResetStone2 is used up first, and ResetStone1 only when none is left. The choice is
            // made before the click spends it.
            if (withStone)
                ledger.Pay(Hub.resourceCount(Resource.ResetStone2) > 0 ? Resource.ResetStone2 : Resource.ResetStone1, 1);
            Click(view.btn);
            // Copied to a list, because confirming may close a question while the loop runs.
            foreach (var question in UIRoot.Instance.Children.OfType<SimpleAlertWindow>().ToList())
                Click(question.ConfirmButton);
            // A smith reset removes the smithing; a plain one returns the piece to level 1 and the
            // quality of its kind.
            Assert.True(ofSmith ? !piece.isSmith : (piece.level, piece.quality) == (1, piece.config.quality.id));
            return true;
        });
    }
}
