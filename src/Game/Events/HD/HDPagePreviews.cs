/*
 * Opens common events with prepared player data, so that their pages and windows can be viewed in
 * chosen states. The base class adds points and draws roulette slots through the hub before it
 * creates the window. Each subclass picks an event id and a week, and some then add steps or
 * further windows. Those steps act on the state and the window that the opening has left, so they
 * have to come after it.
 */
namespace Game.Events;

/// <summary>A common event in its week, opened on its first page.</summary>
public abstract class HDPagePreview : EventPreview
{
    private readonly int id;

    /// <param name="points">The points that the player has when the page opens.</param>
    /// <param name="draws">The number of slots of the event's roulette that are open.</param>
    protected HDPagePreview(int id, int week, int points = 0, int draws = 0) : base(week)
    {
        this.id = id;
        Open("its page", () =>
        {
            Hub.addHDCount(points, Event);
            // The filter passes ids 1, 4, 7, 10 and so on, which scatters the open slots over the
            // roulette; with draws at 4, the first four such slots are opened.
            foreach (var slot in Content.rouletteSlotList.Where(static slot => slot.id % 3 == 1).Take(draws))
                Hub.drawHDRoulette(Event, slot);
            return new HDCommonWindow(Event);
        });
    }

    protected HDData Event => Hub.hdDataRoot!.getData(id)!;

    /// <summary>
    /// Read through the hub at each use. The event must already have a current content, because a
    /// null is not checked for here.
    /// </summary>
    protected HDContentData Content => Event.currData!;

    protected void OpenOverPage(string what, Func<Window> make) => OpenOver<HDCommonWindow>(what, make);

    /// <summary>Opens the first of the choices that the board's adventures offer, one after the other.</summary>
    protected void OpenAdventures(string name, int count, DiceLook look)
    {
        for (var id = 1; id <= count; id++)
        {
            // The loop variable is shared by all the lambdas, so each needs its own copy: with a
            // count of 3, a lambda run after the loop would otherwise read 4.
            var adventure = id;
            OpenOverPage($"{name} {adventure}", () => new DiceAdventureChoseWindow(look, Event, Content.config.diceEvent[adventure], static _ => { }));
        }
    }
}

public sealed class HDScrollPreview : HDPagePreview
{
    public HDScrollPreview() : base(1, week: 1, points: 130)
    {
        // Gives a reward only if the first rung needs no more than the 130 points added on
        // opening.
        Step("a rung claimed", () => Hub.claimHDMajorRewardByFree(Content.majorRewardList[0]));
        Step("its shop", () => Top<HDCommonWindow>().ShowTab(HDModule.Reward));
        // NextMajorReward is null once the total reaches the last rung, so the starting points
        // must stay below the top of the ladder.
        Open("buying a rung", () => new HDLevelPurchaseWindow(Content.NextMajorReward!));
    }
}

public sealed class HDCasketsPreview : HDPagePreview
{
    public HDCasketsPreview() : base(2, week: 3, points: 3, draws: 4) =>
        Step("its tasks", () => Top<HDCommonWindow>().ShowTab(HDModule.Task));
}

public sealed class HDEnvelopesPreview : HDPagePreview
{
    public HDEnvelopesPreview() : base(4, week: 4, points: 3, draws: 5)
    {
        OpenOverPage("all prizes", () => new HDSfRewardInfoWindow(Event, Content.rouletteItemList));
        OpenOverPage("an envelope", () => new HDSfRewardWindow2(Content.rouletteItemList[1].reward, null));
    }
}

public sealed class HDSachetsPreview() : HDPagePreview(6, week: 6, points: 3, draws: 7);

public sealed class HDSlatePreview() : HDPagePreview(8, week: 2);

public sealed class HDAbacusPreview : HDPagePreview
{
    public HDAbacusPreview() : base(12, week: 2) => Open("sharing", () => new BCHDShareWindow());
}

public sealed class HDLedgerPreview : HDPagePreview
{
    public HDLedgerPreview() : base(13, week: 4)
    {
        Step("a patron's page", () =>
        {
            Hub.setHDCount(120, Event);
            Hub.claimPaidReward(Content.paidReward[1], Event);
        });
        Open("choosing a costume", () => new HDPaidVanityWindow(Content.paidReward[5], Event, 1));
    }
}

public sealed class HDEncorePreview : HDPagePreview
{
    public HDEncorePreview() : base(18, week: 5) =>
        Open("buying", () => new VanityBuyWindow(Hub.vanityDataRoot!.getVanityDataByCh(Event.channel)[0]));
}
