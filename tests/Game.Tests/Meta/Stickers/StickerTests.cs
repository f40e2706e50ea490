/*
 * Checks how stickers are drawn, given, shown, paid for and reset, on the sample players' saved
 * data. Rewards pass through GetLetter, which claims a chest before any window shows it, and
 * seasons through BeginSeason, which feeds the hub a period as a server answer would. Counts and
 * gems are read around each step, so what is given twice or too early shows up as a difference.
 * Since GetLetter and BeginSeason use the current Hub, EnterAs must come before them.
 */
using Messages;

namespace Game.Tests.Meta;

public sealed class StickerTests : GameTest
{
    [Fact]
    public void Every_pool_of_stickers_draws_its_own_kind_and_together_they_fill_the_album()
    {
        var hub = SamplePlayer.New.LoadHub();
        var (root, drawn) = (hub.stickerDataRoot!, new HashSet<int>());
        foreach (var pool in hub.chestConfigRoot.configList.SelectMany(static chest => chest.poolList))
        {
            foreach (var quality in pool.type == ChestPoolType.Sticker ? pool.quality : [])
            {
                // 200 draws for each quality must bring up each of its stickers at least once,
                // because the count at the end has to match the whole album.
                for (var i = 0; i < 200; i++)
                {
                    var sticker = root.getRandomSticker(quality, pool.isGold)!;
                    Assert.Equal((quality, pool.isGold), (sticker.quality, sticker.isGold));
                    drawn.Add(sticker.id);
                }
            }
        }

        Assert.Equal(root.totalStickerCount, drawn.Count);
        Assert.Null(root.getRandomSticker(0, isGold: true));
    }

    [Fact]
    public void A_letter_among_rewards_gives_its_stickers_once_and_shows_them_afterwards()
    {
        EnterAs(SamplePlayer.Mid);
        var before = Copies();
        var letter = GetLetter();
        Assert.Equal(before + 4, Copies());
        var window = Open(new RewardWindow(letter));
        Play(1);
        window.CloseBtnEvent();
        var gain = Open<StickerGainWindow>();
        PlayUntil(() => gain.viewNode.isAnim.SelectedIndex == 0);
        // The 4 stickers were added by the claim; closing the reward window and playing the gain
        // animation only show them and must not add them again.
        Assert.Equal(before + 4, Copies());

        int Copies() => Hub.stickerDataRoot!.dataList.Sum(static sticker => sticker.count);
    }

    [Fact]
    public void Nothing_stays_open_when_a_letter_comes_while_the_player_is_away()
    {
        EnterAs(SamplePlayer.Mid);
        Open(new RewardWindow(GetLetter()) { autoCloseTime = 5 });
        Open<StickerGainWindow>();
        PlayUntil(() => Top == null);
    }

    [Fact]
    public void Letters_for_a_full_album_hold_gems_too()
    {
        EnterAs(SamplePlayer.Mid);
        Assert.Single(GetLetter());
        Hub.stickerDataRoot!.dataList.ForEach(static sticker => Hub.addSticker(sticker.id, 1));
        // Read after the album is filled, so that gems paid for completed sets cannot be mistaken
        // for the 5 from the letter.
        var gems = Hub.totalGem;
        Assert.Equal(2, GetLetter().count);
        Assert.Equal(gems + 5, Hub.totalGem);
    }

    /// <summary>
    /// Turns the chest into concrete rewards and claims them; the same list is returned, so a
    /// window shows exactly what was given.
    /// </summary>
    private static SimpleRewardListConfig GetLetter()
    {
        var letter = Hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, 9003, 1)]);
        Hub.claimReward(letter, RewardChannel.StageReward);
        return letter;
    }

    [Fact]
    public void A_complete_set_pays_once_and_strengthens_the_hero_until_the_next_season()
    {
        EnterAs(SamplePlayer.Mid);
        var root = Hub.stickerDataRoot!;
        BeginSeason(9); // brings the sample player his stickers; the next one empties the album
        BeginSeason(1);
        var (set, gems) = (root.stickerSets[1], Hub.totalGem);
        set.stickerDataList.ForEach(sticker => Hub.addSticker(sticker.id, 1));
        Open<StickerCompleteWindow>();
        // One more copy of a sticker, and then the same season announced again, must not pay the
        // set's 200 gems a second time.
        Hub.addSticker(1, 1);
        Play(4);
        BeginSeason(1);
        Assert.Equal(gems + 200, Hub.totalGem);
        Assert.Equal(0.03, Bonus(), 6);

        var loaded = new StickerDataRoot();
        loaded.reloadByData(root.toCacheData(), root.config);
        // Sticker 1 has two copies, one from completing the set and one added afterwards, and both
        // must survive saving and loading.
        Assert.Equal(
            (2, true, 1, root.prefer), (loaded.getData(1)!.count, loaded.stickerSets[1].isClaimed, loaded.cycle.period, loaded.prefer));

        BeginSeason(2);
        Assert.Equal((0, false), (root.curOwnStickerCount, set.isClaimed));
        Assert.Equal(0, Bonus(), 6);

        double Bonus() => Main.battleObject.hero!.getProperty(BattleProperty.StickerAttackRate);
    }

    [Fact]
    public void A_set_that_he_completes_in_the_seasons_last_second_pays_by_letter()
    {
        EnterAs(SamplePlayer.Mid);
        BeginSeason(9);
        BeginSeason(1);
        Hub.stickerDataRoot!.stickerSets[1].stickerDataList.ForEach(static sticker => Hub.addSticker(sticker.id, 1));

        BeginSeason(2);
        // Announcing the same season twice must still leave a single letter with the 200 gems.
        BeginSeason(2);

        Assert.Equal(200, Assert.Single(Hub.rewardMailData.instanceDatas, static mail => mail.name == "貼紙").rewards["gem"]);
        Play(4);
        Assert.False(Top is StickerCompleteWindow);
    }

    /// <summary>
    /// Only the period differs between calls; the end time is as late as possible, so the season
    /// cannot run out during a test.
    /// </summary>
    private static void BeginSeason(int period) => Hub.openGetSuccByRequest(new Dictionary<int, OpenGetModel>
    {
        [Hub.stickerDataRoot!.config.cycle.open] = new() { IsOpen = true, Period = period, EndTime = int.MaxValue },
    });
}
