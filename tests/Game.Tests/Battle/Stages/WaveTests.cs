using System.Globalization;

namespace Game.Tests.Battle;

/// <summary>Stages with foes that come as configured. They fall when the test says so.</summary>
public sealed class WaveTests : BattleTest
{
    /// <summary>
    /// One entry for each foe created, in order, as id@seconds. Later stages and retries add to it
    /// without clearing, so the tests count across them.
    /// </summary>
    private readonly List<string> arrivals = [];
    private int frames;

    public WaveTests()
    {
        SetUpBattle();
        ClassNames.Add<TestFoe>();
        // Ids 10 to 19 share property 1, hence class TestFoe and ten health, so a test can tell
        // foes apart by id without other differences.
        var kinds = Enumerable.Range(10, 10).Select(static id => $"\"{id}\":{{\"basic\":{{\"property\":1}}}}");
        FoeFiles.Use("""{"1":{"class":"TestFoe"}}""", "{" + string.Join(',', kinds) + "}", """{"1":{"health":10}}""");
    }

    /// <summary>
    /// Expected times add up from the timeline: with interval 1 and stayDelay [2,0.5] the second
    /// foe comes at 1+2=3 and the third at 3+1+0.5=4.5. An id of 0 uses up its turn and its second,
    /// so 12 comes at 2.
    /// </summary>
    [Theory]
    [InlineData("11@0 12@1 13@2 13@3 13@4", """{"foe":[11,12,13],"count":5,"interval":1}""")] // a list whose last foe comes again and again
    [InlineData("11@0 12@1 11@2", """{"foe":[11,12],"foeType":"loop","count":3,"interval":1}""")]
    [InlineData("11@0 11@0 11@1 11@1 11@2", """{"foe":[11],"count":5,"count1":2,"interval":1}""")] // batches
    [InlineData("11@0 11@3 11@4.5", """{"foe":[11],"count":3,"interval":1,"stayDelay":[2,0.5]}""")]
    [InlineData("11@0 12@2", """{"foe":[11,0,12],"count":3,"interval":1}""")] // an empty place
    [InlineData("11@0 11@1", """{"foe":[11],"count":9,"interval":1,"counts":[{"startWave":10,"count":3},{"startWave":1,"count":2}]}""")] // more in later stages
    [InlineData("11@0 11@1", """{"foe":[11],"count":5,"interval":1,"max":2,"needLimitFoe":true}""")] // as many as may be there at once
    [InlineData("11@0", """{"foe":[11],"count":1,"type":"time","delay":3}""")] // the first need not wait, but may hesitate
    [InlineData("11@3", """{"foe":[11],"count":1,"type":"sequence","delay":3}""")]
    [InlineData("11@0 11@1 12@3", """{"foe":[11],"count":2,"interval":1}""", """{"foe":[12],"count":1,"type":"sequence","delay":2}""")] // one after the other
    [InlineData("11@0 12@2", """{"foe":[11],"count":1}""", """{"foe":[12],"count":1,"type":"time","delay":2}""")]
    [InlineData("11@0", """{"foe":[11],"count":1}""", """{"foe":[12],"count":1}""")] // when the others are gone
    [InlineData("11@0 12@0 11@0", """{"foe":[11],"count":2}""", """{"foe":[12],"count":1,"type":"count","foeCount":2}""")] // when few are left
    public void Foes_come_as_configured(string expected, params string[] timelines)
    {
        Begin(timelines);
        // Nobody is removed during these six seconds, so a row with a limit stops at it, and a
        // timeline that waits for the others to be gone brings nobody.
        Watch(6);
        Assert.Equal(expected, string.Join(' ', arrivals));
    }

    /// <summary>
    /// One 11 goes at second 1 and the other at 3. So "clear" gives 12@3, a rate of 0.5 is met at 1
    /// with one of two left, timeClear runs out at 2, and timeCount is met at 1 by its count,
    /// before its delay.
    /// </summary>
    [Theory]
    [InlineData("""{"type":"clear"}""", "11@0 11@0 12@3")]
    [InlineData("""{"type":"precent","rate":0.5}""", "11@0 11@0 12@1")]
    [InlineData("""{"type":"timeClear","delay":2}""", "11@0 11@0 12@2")]
    [InlineData("""{"type":"timeCount","delay":2,"foeCount":1}""", "11@0 11@0 12@1")]
    public void A_group_waits_for_the_one_before(string group, string expected)
    {
        Begin(["""{"foe":[11],"count":2}"""], (group, """{"foe":[12],"count":1}"""));
        Watch(1);
        Foes.First().deleteDirty();
        Watch(2);
        // Chosen by id, because in three of the four cases the 12 has already come and must stay
        // out of this.
        foreach (var foe in Foes.Where(static foe => foe.ins.foeConfig.id == 11))
            foe.deleteDirty();
        Watch(1);
        Assert.Equal(expected, string.Join(' ', arrivals));
    }

    [Fact]
    public void A_foe_whose_configuration_fails_stays_away_with_one_line_and_the_stage_is_won()
    {
        // Replaces the kinds from the constructor: 12 now leads to a class name that is not
        // registered, while 11 still works.
        FoeFiles.Use(
            """{"1":{"class":"TestFoe"},"2":{"class":"Nobody"}}""",
            """{"11":{"basic":{"property":1}},"12":{"basic":{"property":2}}}""",
            """{"1":{"health":10},"2":{"health":10}}""");
        Begin("""{"foe":[12,12,11],"count":3,"interval":1}""");
        Watch(3);
        // The two failed foes still use up their turns at 0 and 1, so 11 comes at 2.
        Assert.Equal("11@2", string.Join(' ', arrivals));
        Foes.Single().deleteDirty();
        PlayUntil(() => Fight.stageObj.currentStage == 1);
        // Two foes failed for the same reason, yet only one line is told.
        Assert.StartsWith("foe 12:", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void Company_goes_with_those_for_whom_it_came()
    {
        Begin("""{"foe":[11],"count":1}""", """{"foe":[12],"count":9,"interval":1,"type":"sequence","overType":"allClear"}""");
        Watch(2.5);
        var stage = Fight.stageObj;
        // After 2.5 seconds there are one 11 and three 12s, from 0, 1 and 2. Only the 11 counts
        // towards the total, so its going ends the stage although 12s are present and more are
        // due.
        Assert.Equal((1, 4), (stage.totalFoeCount, stage.foes.Count));
        Foes.First().deleteDirty();
        PlayUntil(() => stage.currentStage == 1);
    }

    [Fact]
    public void A_stage_ends_by_itself_and_the_next_follows()
    {
        Begin("""{"foe":[11],"count":2}""");
        Watch(0.1);
        Foes.First().deleteDirty();
        Watch(1);
        Assert.Equal(BattleStatus.WaveStay, Fight.battleStatus);
        Foes.First().deleteDirty();
        PlayTo(BattleStatus.WaveOverAnime);
        PlayTo(BattleStatus.WaveStay);
        Watch(0.1);
        // The second stage brings its own two foes, which makes four arrivals, and the stage
        // number moves on in the battle and in the chapter alike.
        Assert.Equal((1, 1, 2, 4), (Fight.stageObj.currentStage, Chapter.stage, Foes.Count(), arrivals.Count));
    }

    [Fact]
    public void A_lost_stage_is_tried_again_from_the_beginning()
    {
        Begin("""{"foe":[11],"count":3,"interval":1}""");
        Watch(1.5);
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Hero.triggerDeath();
        PlayTo(BattleStatus.WavePrepareGuide);
        Assert.Equal((0, 0), (Foes.Count(), Fight.stageObj.foes.Count));
        PlayTo(BattleStatus.WaveStay);
        Watch(2.5);
        // Two foes came before the death, at 0 and 1, and three after the restart, which makes
        // five. The stage number is still 0.
        Assert.Equal((0, 3, 5), (Fight.stageObj.currentStage, Foes.Count(), arrivals.Count));
    }

    [Fact]
    public void Who_is_too_slow_has_lost()
    {
        Main.mainData.reviveUnlockSystemData!.testLock();
        Begin(["""{"foe":[11],"count":1}"""], wave: ""","isBoss":true,"timeLimit":2""");
        Watch(3);
        var stage = Fight.stageObj;
        // currentTimeLimit counts the seconds used, not those left. It is still 0 after three
        // seconds although the limit is 2, since no foe has been reported as prepared.
        Assert.Equal((0f, "boss"), (stage.currentTimeLimit, Main.battleUINode.modePage.SelectedPage));
        Fight.triggerFoePrepareOver(Foes.First()); // the clock waits until somebody has come

        Watch(1);
        // The label shows what is left: a limit of 2 less one second used.
        Assert.Equal((BattleStatus.WaveStay, "1"), (Fight.battleStatus, Main.battleUINode.timeOutLabel.Text));
        PlayTo(BattleStatus.WavePrepareGuide);
        Assert.Equal((0, 0), (stage.currentStage, Foes.Count()));
        PlayTo(BattleStatus.WaveStay);
        // The retry starts with an unused clock, which again waits for a prepared foe.
        Assert.Equal(0, stage.currentTimeLimit);
    }

    [Fact]
    public void The_clock_runs_until_a_boss_who_heals_is_beaten()
    {
        Begin(["""{"foe":[11],"count":1}"""], wave: ""","isBoss":true,"timeLimit":20""");
        Watch(0.1);
        var (stage, boss) = (Fight.stageObj, Foes.First());
        Fight.triggerFoePrepareOver(boss);
        // From ten health: 10-6=4, 4+3=7, 7-5=2. The damage alone adds up to 11, so a stage that
        // summed hits without the healing would take the boss for beaten.
        boss.hurt(-6);
        boss.cure(3);
        boss.hurt(-5);
        Watch(1);
        Assert.Equal((2, 2, 1), (boss.healthIns.currentHealth, stage.curHealth, MathF.Round(stage.currentTimeLimit)));
        Assert.StartsWith("2/", Main.battleUINode.bossHealthNode.healthBar.titleLabel.Text);
    }

    [Fact]
    public void The_bar_of_a_fallen_boss_passes_to_his_helpers()
    {
        Begin(["""{"foe":[11],"count":3}"""], wave: ""","name":"打更人","foeIcon":1,"isBoss":true""");
        Watch(0.1);
        var (bar, boss, helper) = (Main.battleUINode.bossHealthNode.healthBar, (TestFoe)Foes.First(), Foes.Last());
        boss.IsBoss = true;
        Fight.triggerFoePrepareOver(boss);
        helper.hurt(-4);
        // The bar covers the whole wave, three foes of ten health, and not the boss alone.
        Assert.Equal(("打更人", 30), (bar.nameLabel.Text, bar.Max));
        Main.battleUINode.bossHealthNode.ShowRageIn(44);
        boss.hurt(-10);
        helper.hurt(-1);
        Watch(1);
        // When the boss falls his helpers have 6 and 10 left, which becomes the new maximum of 16.
        // The last hit of 1 brings the value to 15.
        Assert.Equal(("打更人的餘黨", 15, 16), (bar.nameLabel.Text, bar.Value, bar.Max));
        Assert.Equal("normal", Main.battleUINode.bossHealthNode.angryPage.SelectedPage); // no countdown to his rage
    }

    [Fact]
    public void The_view_leans_to_the_last_foe_who_stands_far_off()
    {
        Begin("""{"foe":[11],"count":2,"interval":2}""");
        var view = BattleCameraRig.Create().BattleCamera;
        Watch(1);
        Foes.First().xy = Hero.xy + new Vector2(12, 0);
        Watch(0.5);
        Assert.InRange(view.Lean.X, -1, 1); // another one is still to come
        Watch(3);
        // By now 4.5 seconds have passed and the second foe has come at 2, so nobody is
        // outstanding and the view may lean.
        foreach (var foe in Foes)
            foe.xy = Hero.xy + new Vector2(12, 0);
        Watch(2);
        Assert.InRange(view.Lean.X, 3, 6);
    }

    [Fact]
    public void After_bought_time_and_after_a_revival_the_same_fight_goes_on()
    {
        EmptyTables.Load(ReviveDataHandler.Instance, """{"addTimeCount":10,"limitReviveCountPerDay":1,"normalReviveCountPerDay":1}""");
        Begin(["""{"foe":[11],"count":2,"interval":60}"""], wave: ""","isBoss":true,"timeLimit":20""");
        Watch(0.1);
        var (stage, hud) = (Fight.stageObj, Main.battleUINode);
        Fight.triggerFoePrepareOver(Foes.First());
        // One of two foes is counted as gone and the other is a minute away, so the remaining
        // count must stay at 1 through both continuations.
        Fight.foeLeave(Foes.First(), statCount: true);
        stage.currentTimeLimit = 20;
        PlayTo(BattleStatus.TimeOutRevive);
        Fight.triggerAddTime(true);
        Watch(2);
        // Bought time takes addTimeCount off the seconds used: 20-10=10, and two more seconds make
        // 12.
        Assert.Equal((BattleStatus.WaveStay, 12, 1), (Fight.battleStatus, (int)MathF.Round(stage.currentTimeLimit), hud.waveNode.foeCount));

        stage.updateRevive(240);
        stage.currentTimeLimit = 16;
        Watch(0.5);
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Hero.triggerDeath();
        PlayTo(BattleStatus.Revive);
        Fight.triggerRevive(true);
        Watch(1);
        // The clock stood above 16 at the death. It reads 11 one second after the revival, so the
        // fight resumed with 10 used.
        Assert.Equal((11, 1), (Math.Round(stage.currentTimeLimit, 1), hud.waveNode.foeCount));

        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
        Hero.triggerDeath();
        PlayTo(BattleStatus.WavePrepareGuide);
        Assert.False(hud.timeOutLabel.Visible);
        PlayTo(BattleStatus.WaveStay);
        Watch(1);
        // A real restart, unlike the two continuations, brings back both foes and an empty clock.
        Assert.Equal((0f, 2), (stage.currentTimeLimit, hud.waveNode.foeCount));
    }

    [Fact]
    public void The_last_foe_does_not_stay_below_the_ground_until_its_teams_pause_is_over()
    {
        Begin("""{"foe":[11],"count":1,"team":1}""", """{"foe":[12],"count":1,"type":"time"}""");
        Watch(0.1);
        var (mole, other) = (Foes.First(), Foes.Last());
        mole.hiddenCount++;
        Watch(1);
        Assert.False(mole.canTeamAttack);
        other.deleteDirty();
        Watch(0.1);
        // Only about 1.2 seconds have been played, well within the team's move time of 5, so it is
        // the other foe's going that lets the hidden one attack.
        Assert.True(mole.canTeamAttack);
    }

    [Fact]
    public void What_a_stage_is_worth_is_shared_among_its_foes()
    {
        Begin("""{"foe":[11],"count":4}""");
        Assert.Equal(Main.mainData.getGoldRewardByStage(0) / 4, Fight.stageObj.singleEnemyGold);

        var wave = Fight.stageObj.bornObject.currentWaveObj!;
        wave.dropAssign(wave.goldDropObj, 10);
        // Ten shared among four foes gives each 2, and the remainder of 2 goes as one extra to two
        // chosen indexes: 4*2+2=10.
        Assert.Equal((2, 2), (wave.goldDropObj.basic, wave.goldDropObj.indexes.Count));
    }

    [Fact]
    public void A_leader_who_only_summons_others_is_not_among_the_remaining_foes()
    {
        FoeFiles.Use(
            """{"1":{"class":"TestFoe"}}""",
            """
            {"11":{"basic":{"property":1}},"14":{"basic":{"property":1},"prepare":{"summon":{"foe":[{"id":11}],"count":2,"avatarHeathType":"clear"}}}}
            """,
            """{"1":{"health":10}}""");
        Begin("""{"foe":[14],"count":1}""");
        Watch(0.1);
        var remaining = Main.battleUINode.waveNode;
        // The count shows the two summoned foes and leaves out the leader, so it does not change
        // when he vanishes.
        Assert.Equal(2, remaining.foeCount);
        Foes.First().Vanish();
        Assert.Equal(2, remaining.foeCount);
    }

    private void Begin(params string[] timelines) => Begin(timelines, null);

    /// <summary>
    /// Begins with the first stage; its foes are those of a group with these timelines, and of another one if it is given.
    /// </summary>
    private void Begin(string[] timelines, (string Group, string Timeline)? second = null, string wave = "")
    {
        // Timelines are keyed from 1 by their position, and group 1 lists just these keys. Key 99
        // is kept for the second group, so a test must stay below it.
        var lines = timelines.Select(static (line, i) => $"\"{i + 1}\":{line}").ToList();
        var groups = $$"""
            "1":{"timeline":[[{{string.Join(',', Enumerable.Range(1, lines.Count))}}]]}
            """;
        if (second is { } other)
        {
            lines.Add("\"99\":" + other.Timeline);
            // TrimEnd takes off all closing braces at the end, so the group must be a flat object
            // with at least one property. {"type":"clear"} becomes
            // {"type":"clear","timeline":[[99]]}.
            groups += ",\"2\":" + other.Group.TrimEnd('}') + ",\"timeline\":[[99]]}";
        }

        // The wave text goes straight after the group list, so it must be empty or begin with a
        // comma.
        var chapter = MakeChapter($$$"""
            {"config":{"1":{"stageLimit":3,"stage":[{"id":1},{"id":1},{"id":1}]}},"wave":{"1":{"group":[{{{(second == null ? "1" : "1,2")}}}]{{{wave}}} }},
            "group":{ {{{groups}}} },"timeline":{ {{{string.Join(',', lines)}}} },
            "team":{"1":{"className":"ChapterTeam14Object","move":{"time":5},"attack":{"max":1} } } }
            """);
        Chapter.reloadByConfig(chapter.config);
        Main.mainData.chapterData = Chapter;
        Fight.startBattle(Chapter, null, null);
        // Subscribed after startBattle but before the first frame is played, so that no arrival is
        // missed. Sixty frames make a second, so frames/30 rounded and halved gives the nearest
        // half second: 92 frames become 1.5.
        Fight.stageObj.createFoeEvent += foe => arrivals.Add(
            string.Create(CultureInfo.InvariantCulture, $"{foe.ins.foeConfig.id}@{Math.Round(frames / 30.0) / 2}"));
        PlayTo(BattleStatus.WaveStay);
    }

    private void Watch(double seconds)
    {
        // The field itself is the loop counter, so successive calls continue one timeline. It
        // rises after Play, so a foe that comes in the very first frame is still stamped 0.
        for (var end = frames + Math.Round(seconds * 60); frames < end; frames++)
            Play(1 / 60.0);
    }
}
