/*
 * Follows the music through the first 22 stages and checks which piece plays where, and that the
 * fanfare is left out before a chief. Handlers on the battle's events collect the changes of
 * music, the stages a chief enters and the stages that end without a fanfare. The loop then drives
 * the battle, so the handlers must be attached before it.
 */
using Engine.Sound;

namespace Game.Tests.Screens;

public sealed class MusicTests : GameTest
{
    public MusicTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void Each_place_has_its_piece_and_the_main_theme_follows_a_chief_for_a_while()
    {
        GameSoundManager.startConfigAll(); // as the loading screen does
        var heard = new List<(int Stage, string? Music)>();
        Fight.waveStayEvent += () =>
        {
            // Notes a piece only when it differs from the last one, so the stage beside it is
            // where the change was heard.
            if (heard.Count == 0 || heard[^1].Music != AudioPlayer.Music)
                heard.Add((Fight.displayStage, AudioPlayer.Music));
        };
        var (chiefs, silent) = (new List<int>(), new List<int>());
        Fight.waveStartEvent += () =>
        {
            if (HasBegun("ChiefEnters"))
                chiefs.Add(Fight.displayStage);
        };
        Fight.waveOverEvent += () =>
        {
            if (!HasBegun("StageCleared"))
                silent.Add(Fight.displayStage);
        };
        // A huge attack lets him pass the chiefs without training.
        Fight.hero.healthIns.attackObj.setBase("training", 50_000);
        for (var stage = 1; stage <= 22; stage++)
        {
            PlayUntil(() =>
            {
                Fight.autoAttacking |= Fight.canAttack;
                return Fight.displayStage == stage && Fight.battleStatus == BattleStatus.WaveStay;
            });
        }

        Assert.Equal(
            ["EducationBGM", "BattleBGM/BambooRoad", "EducationBGM", "BattleBGM/TipsyFerry", "EducationBGM"], heard.Select(entry => entry.Music));
        // A silent end of stage 9, say, must be matched by a chief in stage 10.
        Assert.Equal(chiefs, silent.ConvertAll(static stage => stage + 1)); // no fanfare before a chief
        Assert.Equal([1, 11, 21], heard.Where(entry => entry.Music == "EducationBGM").Select(entry => entry.Stage));

        // The window of 0.01 seconds is shorter than a frame at sixty per second, so sounds of
        // earlier frames don't count.
        static bool HasBegun(string sound) => AudioPlayer.StartedSince(Time.SinceStart - 0.01).Contains(sound);
    }
}
