/*
 * Follows letters from their arrival to their claim or expiry, partly through the hub and partly
 * by tapping in the mailbox. Letters from the server come in by Receive and are found in mailData,
 * while presents and vouchers made by the game itself are found in rewardMailData. The constructor
 * empties the sample player's mailbox, so that the tests can count on the letters they add. Time
 * passes only when a test moves it, and Play then lets the windows catch up.
 */
using Messages;

namespace Game.Tests.Social;

public sealed class MailTests : GameTest
{
    public MailTests()
    {
        EnterAs(SamplePlayer.Mid);
        foreach (var mail in Hub.mailDataRoot.Mails)
            Hub.deleteMail(mail);
    }

    private static bool HasMail => Main.topNode.playerNode.mailBtn.hadNew.SelectedIndex == 1;

    [Fact]
    public void The_list_is_sorted_hides_what_is_not_for_it_and_loses_what_expires()
    {
        Hub.mailGetSuccByRequest(
        [
            new() { Id = 11, Order = 1 }, new() { Id = 12 }, new() { Id = 13, EffectDay = 1 }, new() { Id = 14, Forever = true },
            new() { Id = 15 }, new() { Id = 16, TabIndex = 2 }, new() { Id = 17, Version = "99.0.0" },
        ]);
        Hub.unlockMail(Hub.mailData.getInstance(15)!);
        var mailbox = Open(new MailWindow());
        // The lower Order comes first, then unread before read, then the higher id. So 15, which
        // was read, falls behind 12, and 11 with its Order of 1 comes last. 16 belongs to the
        // second tab, and 17 asks for version 99.0.0.
        Assert.Equal([14, 13, 12, 15, 11], mailbox.mails.Select(mail => mail.id));

        Skip(TimeSpan.FromDays(1));
        Play(2);
        // 13 had an EffectDay of 1 and is gone after a day.
        Assert.Equal([14, 12, 15, 11], mailbox.mails.Select(mail => mail.id));
        Tap(mailbox.viewNode.deleteAllBtn);
        // Deleting all takes only 15, the one that was read; the unread letters stay.
        Assert.Equal([14, 12, 11], mailbox.mails.Select(mail => mail.id));
        Tap(mailbox.viewNode.tabBtn2);
        Assert.Equal(16, Assert.Single(mailbox.mails).id);

        Skip(TimeSpan.FromDays(14));
        Play(2);
        Tap(mailbox.viewNode.tabBtn1);
        Assert.Equal(14, Assert.Single(mailbox.mails).id); // it has no end
    }

    [Fact]
    public void Equal_gifts_in_a_mail_are_all_there_after_a_restart()
    {
        Hub.addMailByReward([Piece(), Piece(), new(SimpleRewardType.Resource, Resource.Gem, 5), new(SimpleRewardType.Resource, Resource.Gem, 7)]);

        // The letters go through JSON and back into the handler, as at a restart. Equal gifts must
        // come out added up, two pieces and 5 + 7 = 12 gems, and not reduced to one of a kind.
        var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(Hub.mailDataRoot.toCacheData()));
        MailDataHandler.Instance.ReloadUserData(new() { ["mail"] = saved }, null);

        var gifts = Hub.rewardMailData.instanceDatas[^1].rewardList;
        Assert.Equal([(2300, 2), (Resource.Gem, 12)], gifts.Select(static one => (one.rewardId, (int)one.count)).OrderDescending());

        static SimpleRewardConfig Piece() => new(SimpleRewardType.Equipment, 2300, 1);
    }

    [Fact]
    public void What_he_has_got_since_a_letter_brought_it_is_worth_gems()
    {
        // Both must still be missing when the letter is written. They are gained by another way
        // before the claim, which then pays the costume's cost and a fixed sum for the portrait.
        var (costume, portrait) = (Hub.vanityDataRoot!.getData(20181)!, Hub.playerData.avatars.Values.First(static one => !one.unlocked));
        var mail = Hub.addMailByReward([new(SimpleRewardType.Vanity, costume.id, 1), new(SimpleRewardType.Avatar, portrait.id, 1)]);
        Hub.gainVanity(costume);
        Hub.unlockAvatar(portrait);
        var gems = Hub.totalGem;
        Tells("這件你已經有了，折成寶石", () => Hub.claimMail(mail));

        Assert.Equal(gems + costume.cost + EducationData.GemsForKeepsake, Hub.totalGem);
    }

    [Fact]
    public void Claiming_all_leaves_gems_to_a_bound_account_and_choices_to_the_player()
    {
        var (plain, gems) = (Receive(11, "key1"), Receive(12, "gem"));
        Give("getBucket205", 1);
        var mailbox = Open(new MailWindow());

        Tap(mailbox.viewNode.claimAllBtn);
        Confirm("一鍵領取");

        Assert.Equal([MailStatus.Claim, MailStatus.Lock], [plain.status, gems.status]);
        // The letter with the bucket asks for a choice, so claiming all passes over it.
        Assert.True(Assert.Single(Hub.rewardMailData.instanceDatas).IsWaiting);

        DevSteps.GoToStage(701); // so far nobody comes with a new account for each gift
        Tap(mailbox.viewNode.claimAllBtn);
        Confirm("一鍵領取");
        Assert.Equal(MailStatus.Claim, gems.status);

        Give("getProp121", 1); // half prices until the next delivery, which may be near
        Tap(mailbox.viewNode.claimAllBtn);
        Confirm("期限也從現在算起");

        Tap(mailbox.viewNode.claimAllBtn);
        // Only the letter with the choice is left, so claiming all has nothing to take and says
        // so.
        Tells("剩下的信要點開來領", () => Confirm("一鍵領取"));
    }

    [Fact]
    public void Gems_call_a_guest_until_he_has_read_what_they_need_and_again_when_he_may_claim_them()
    {
        var gems = Receive(12, "gem");
        Assert.True(HasMail);

        Hub.unlockMail(gems);
        Assert.False(HasMail);

        DevSteps.GoToStage(701);
        // No new letter has come: the dot returns because the gems in the old one can now be
        // claimed.
        Assert.True(HasMail);
    }

    [Fact]
    public void A_mail_that_expired_while_the_game_was_closed_does_not_open_the_mailbox()
    {
        var mail = Hub.addMailByReward([new(SimpleRewardType.Resource, Resource.Gem, 5)], effectDay: 1);
        Assert.True(mail.IsWaiting);
        Time.MoveClock(TimeSpan.FromDays(2));
        // No frame is played after the clock moves, so IsWaiting has to look at the time itself
        // and can't rely on a cleanup.
        Assert.False(mail.IsWaiting);
    }

    [Fact]
    public void What_he_has_earned_waits_until_he_comes_back_and_the_clock_is_right()
    {
        MailInstance[] letters = [Hub.addMailByReward([new(SimpleRewardType.Resource, Resource.Gem, 5)]), Receive(11, "key1")];
        Play(2);
        foreach (var days in (int[])[100, 365, -365, -9000, 9000])
        {
            Skip(TimeSpan.FromDays(days));
            Play(1);
            Receive(11, "key1"); // the server tells of it at each start
            // Whatever the jump, forward or back, about a fortnight is left afterwards: a long
            // absence or a wrong clock doesn't use up a letter's time.
            Assert.All(letters, static letter => Assert.InRange(letter.remainTime, 13 * IC.OneDay, 15 * IC.OneDay));
        }

        // 40 looks 34 hours apart make nearly 57 days, in steps short enough to count against the
        // fortnight. The key expires, but the gems wait because he could not have claimed them.
        Look(40, TimeSpan.FromHours(34));
        Assert.Equal([true, false], letters.Select(static letter => letter.IsWaiting)); // a guest can't take the gems yet

        DevSteps.GoToStage(701);
        Assert.True(Hub.canClaimMailReward());
        // Now that he may claim, 16 daily looks are enough to let the gems expire too.
        Look(16, TimeSpan.FromDays(1));
        Assert.False(letters[0].IsWaiting);

        static void Look(int times, TimeSpan every)
        {
            for (; times > 0; times--)
                Skip(every);
        }
    }

    [Fact]
    public void Vouchers_stand_after_older_presents()
    {
        var present = Hub.addMailByReward([new(SimpleRewardType.Resource, Resource.Gem, 5)]);
        Give("getResetEnergy", 3);
        Assert.Equal((2, present), (Open(new MailWindow()).mails.Count, Open<MailWindow>().mails[0]));
    }

    [Fact]
    public void A_voucher_pays_once_and_has_a_dot_of_its_own_beside_a_server_mail_of_its_id()
    {
        // Both letters have the id 1, each in its own store, so neither the claim nor the dot may
        // confuse them.
        var fromServer = Receive(1, "key1");
        Give("getResetEnergy", 3);
        var (voucher, before) = (Hub.rewardMailData.getInstance(1)!, Hub.totalEnergy(Energy.Reset));

        Hub.claimMail(voucher);
        // The second claim returns null and pays nothing, so the total below grows by 3 only once.
        Assert.Null(Hub.claimMail(voucher));

        Assert.Equal((before + 3, true), (Hub.totalEnergy(Energy.Reset), HasMail));
        Hub.unlockMail(fromServer);
        Assert.True(HasMail); // he has read it, and left the key in it
        Hub.claimMail(fromServer);
        Assert.False(HasMail);
    }

    [Fact]
    public void A_choice_that_is_broken_off_leaves_the_mail_to_be_claimed_again()
    {
        Give("getBucket205", 1);
        Tap(Open(new MailWindow()).viewNode.list.GetItem(0)!);
        var letter = Open<MailInfoWindow>();

        Tap(letter.viewNode.okBtn);
        Open<BucketWindow>().CloseBtnEvent();
        Play(1);
        Tap(letter.viewNode.okBtn);

        Open<BucketWindow>();
        Assert.True(Assert.Single(Hub.rewardMailData.instanceDatas).IsWaiting);
    }

    [Fact]
    public void A_mail_that_comes_while_the_mailbox_is_open_has_its_title()
    {
        Receive(11, "key1");
        var mailbox = Open(new MailWindow());

        Hub.addMailByReward([new(SimpleRewardType.Resource, Resource.Gem, 1)]).name = "放榜";
        // The title is set after the letter was added, so the row is read only after the list has
        // had time to show it.
        Play(1);

        Assert.Equal("放榜", ((MailUI.MailCellNode)mailbox.viewNode.list.GetItem(1)!).nameLabel.Text);
    }

    private static MailInstance Receive(int id, string reward)
    {
        Hub.mailGetSuccByRequest([new MailGetModel { Id = id, Rewards = { [reward] = 1 } }]);
        return Hub.mailData.getInstance(id)!;
    }
}
