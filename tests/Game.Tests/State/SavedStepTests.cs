/*
 * Takes one step after another on a late player's hub and checks that the table it belongs to is
 * packed for saving by the next lateUpdate. The first part brings tasks, gifts and jobs into a
 * state in which they can be claimed, and gives gold for the upgrades. The steps then pair a
 * table's name with an action, and IsSaved runs them against one shared set of names, filled by
 * the packAction of the modules. A new claim or upgrade is covered by adding a pair.
 */
using Messages;

namespace Game.Tests.State;

/// <summary>
/// A step that is not saved comes undone at a restart: the player could claim again, or would lose what he has paid for. No battle
/// runs here, because its counters would save some of the same tables by chance.
/// </summary>
public sealed class SavedStepTests : GameTest
{
    [Fact]
    public void All_that_is_claimed_paid_or_raised_is_saved_with_its_frame()
    {
        SetWeek(5);
        var hub = SamplePlayer.Late.LoadHub();
        // The upgrades below are paid for, and a step that can't be paid would save nothing.
        hub.addGold(1e12);
        hub.paidBounty();
        hub.mailGetSuccByRequest([new MailGetModel { Id = 11, Rewards = { ["key1"] = 1 } }]);
        var (weekly, invitation) = (hub.weekTaskObj.dataRoot.dataList[0], hub.friendData.taskList[0]);
        weekly.complete();
        invitation.complete();
        var (sale, gifts, iron) = (hub.wyhdData!, hub.weekHDData3!.curRewardData!.stageList[0], hub.storeDataRoot.datas[3012]);
        gifts.unlock(99);
        var (house, job) = (hub.houseDataRoot.currentHouseData!, hub.clanData.perTaskList[0]);
        job.setCanClaim();
        BuildOneLevel(); // the tenth, whose reward would save the house too

        (string Table, Action Take)[] steps =
        [
            ("mail", () => hub.claimMail(hub.mailData.getInstance(11)!)),
            ("weekTask", () => hub.claimTask(hub.weekTaskObj, weekly)),
            ("friend", () => hub.claimFriendTask(invitation)),
            ("clan", () => hub.claimClanPerTask(job)),
            ("vip", () => hub.claimVipData(hub.vipDataRoot.dataList[^1])),
            ("signIn", () => hub.claimSignIn(hub.signInDataRoot!.currData!.currRewardData!)),
            ("bounty", () => hub.claimBounty(hub.bountyDataRoot.dataList[0])),
            ("WYHD", () => hub.takeTicketPack(sale, sale.packData.cells[1])),
            ("weekHD", () => hub.claimWeekHDRewardStage(gifts)),
            ("offline", () => hub.updateOfflineClaimTime()),
            ("patron", () => hub.activatePatron(hub.PatronCards[0], 30)),
            ("store", () => hub.onBuyStoreItemSucc(iron, iron.cost)),
            ("house", BuildOneLevel),
            ("training", () => hub.upgradeTraining(hub.trainingDataRoot.healthData)),
            ("breakthrough", () => hub.upgradeBreakthrough()),
            ("mind", () => hub.upgradeMind(hub.mindDataRoot.dataList.First(static mind => mind.status == MindStatus.Gain))),
            ("book", () => hub.upgradeBook(hub.bookDataRoot.dataList.First(static book => book.status == BookStatus.Gain))),
            ("weapon", () => hub.addWeaponLevel(hub.weaponDataRoot!.dataList[0], 1)),
            ("vanity", () => hub.gainVanity(hub.vanityDataRoot!.dataList.First(static costume => !costume.alreadyOwned))),
        ];
        var saved = new HashSet<string>();
        foreach (var module in ModuleManager.Instance.moduleDatas.Values)
            module.packAction += (table, _) => saved.Add(table);
        // Packs what the preparation has changed, so that it is not still waiting when the first
        // step is judged.
        hub.lateUpdate(0);

        // Collects the tables that were not saved instead of stopping at the first, so a failure
        // names them together.
        Assert.Equal([], steps.Where(step => !IsSaved(step.Table, step.Take)).Select(static step => step.Table));

        // Looks for a part below its highest level at each call, because the preparation has
        // already raised one.
        void BuildOneLevel() => hub.upgradeHousePart(house, house.partList.First(static part => !part.isMaxLevel), 1);

        bool IsSaved(string table, Action take)
        {
            // Names left from the step before would let this one pass without having saved
            // anything. Other tables may be saved along with it; only the one named has to be
            // there.
            saved.Clear();
            take();
            hub.lateUpdate(0);
            return saved.Contains(table);
        }
    }
}
