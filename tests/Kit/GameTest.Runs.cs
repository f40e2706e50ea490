/*
 * Polls a trial until the caller's condition holds: each turn of the loop answers at most one
 * window, then lets the game play on.
 */
using TrialUI;

namespace TestKit;

/// <summary>Trials that ask the player to choose between fights.</summary>
public abstract partial class GameTest
{
    /// <summary>Plays a trial with automatic attacks, and takes the first option of every choice.</summary>
    protected static void PlayRun(Func<bool> until, Action? eachStep = null)
    {
        for (var step = 0; !until(); step++)
        {
            // At half a second a step, this gives up after about 300 seconds of play, besides what
            // the taps and waits take.
            Assert.True(step < 600, $"stuck at {(int)Fight.battleStatus} under {Top}");
            // Set on every step, because Fight is looked up anew and may be another battle by now.
            Fight.autoAttacking = true;
            switch (Top)
            {
                // A window that doesn't respond yet matches no case, so the step only plays on and
                // the next one looks again.
                case TrialIntroduceWindow { Touchable: true } introduction:
                    Tap(introduction.viewNode.titleLabel);
                    break;
                case TrialLearnWindow { Touchable: true }:
                    // Open also waits for OnShowWindow, which the pattern doesn't check.
                    Tap(Open<TrialLearnWindow>().viewNode.cellNode1.animeNode);
                    break;
                case TrialAbilityStoreWindow { Touchable: true }:
                    Tap(Open<TrialAbilityStoreWindow>().viewNode.btn);
                    break;
                case TrialSuitChooseWindow { Touchable: true }:
                    Tap(((TrialSuitChooseCellNode)Open<TrialSuitChooseWindow>().viewNode.list.GetItem(0)!).btn);
                    break;
                case TrialBuffChooseWindow { Touchable: true }:
                    Tap(Open<TrialBuffChooseWindow>().viewNode.cellNode1.animeNode);
                    break;
                case AdventureChoseWindow:
                    Tap(Open<AdventureChoseWindow>().mainNode.adapterNode.mainNode.btn2);
                    break;
            }

            Play(0.5, framesPerSecond: 30);
            eachStep?.Invoke();
        }
    }
}
