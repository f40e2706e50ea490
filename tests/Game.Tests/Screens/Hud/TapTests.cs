/*
 * Records how the elements over the battle react to repeated taps and compares the record with a
 * stored text. The test collects the elements with a click handler, and AnswerOf taps one and
 * lists what is different afterwards: settings, new components, an open tab or a notice. AnswerOf
 * then restores the plain main screen, on which the next tap depends.
 */
using CommonUI;
using EducationUI;

namespace Game.Tests.Screens;

/// <summary>Taps everything that lies over the fight three times, and keeps what happens each time.</summary>
public sealed class TapTests : GameTest
{
    private const int Taps = 3;

    [Fact]
    public void All_that_lies_over_the_fight_answers_each_tap()
    {
        EnterAs(SamplePlayer.Late);
        PlayUntil(static () => Fight.canAttack);
        DevSteps.Endure();
        var ledger = new Ledger("Game.Tests/Screens/Hud/taps.txt");
        // ToList fixes the choice before the first tap, since taps change the tree.
        foreach (var thing in UIRoot.VisibleIn(Main).Where(static thing => thing.Clicked.HasHandlers && IsMeantForTaps(thing)).ToList())
        {
            // The query is lazy: the taps happen one after another while string.Join reads the
            // answers.
            var answers = Enumerable.Range(0, Taps).Select(_ => AnswerOf(thing));
            ledger.Note("over the fight", [$"{thing.Parent!.GetType().Name}/{thing.Name} {thing.GetType().Name}: {string.Join(" | ", answers)}"]);
        }

        ledger.Compare();
    }

    private static string AnswerOf(UIObject thing)
    {
        PlayUntil(static () => Fight.hero.canToggle); // another weapon takes its time
        // Otherwise a notice from an earlier tap would count as an answer to this one.
        ForgetToast();
        var (before, shown) = (Settings(), UIRoot.Instance.Children.ToList());
        Tap(thing);
        Play(1, framesPerSecond: 20);
        // Keeps just the sentences that are new. A tap that changes the speed gives the new speed
        // and not the old one.
        var answers = Settings().Except(before).ToList();
        answers.AddRange(UIRoot.Instance.Children.Except(shown).Where(static one => one is UIComponent and not GetBanner && one != Global.Instance.noticeInfoNode)
            .Select(static one => one.GetType().Name));
        if (Main.uiNode.eduTab != EduTab.None)
            answers.Add($"the tab {Main.uiNode.eduTab}");
        if (Told is { } told)
            answers.Add($"'{told}'");

        Main.powerSavingObject?.wakeUp();
        // Closing may take time, so this tries up to six times, with half a second of play after
        // each try.
        for (var wait = 0; wait < 6 && (!IsOnMainScreen || Main.uiNode.eduTab != EduTab.None); wait++)
        {
            Popups.HideAllWindow();
            if (Main.uiNode.eduTab != EduTab.None)
                Press(Key.Escape);
            Play(0.5, framesPerSecond: 20);
        }

        foreach (var tip in UIRoot.Instance.Children.OfType<SkillDetailInfoNode>().ToList())
            tip.Dispose(); // it stays until the next tap, and would take it
        return string.Join(", ", answers);
    }

    private static string[] Settings() =>
    [
        $"weapon {Fight.hero.curWeaponData?.config.id}",
        Fight.autoAttacking ? "fights by himself" : "waits for taps",
        $"speed {Fight.playSpeed}",
        $"on the left {Main.uiNode.leftSideList.status.SelectedPage}ed",
        $"on the right {Main.uiNode.rightSideList.status.SelectedPage}ed",
    ];
}
