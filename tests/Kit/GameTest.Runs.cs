using TrialUI;

namespace TestKit;

/// <summary>Playing a trial that asks questions on the way.</summary>
public abstract partial class GameTest
{
    /// <summary>The hero fights by himself, and the player takes the first of everything.</summary>
    protected static void PlayRun(Func<bool> until, Action? eachStep = null)
    {
        for (var step = 0; !until(); step++)
        {
            Assert.True(step < 600, $"stuck at {Fight.battleStatus} under {Top}");
            Fight.autoAttacking = true;
            switch (Top)
            {
                case TrialIntroduceWindow { Touchable: true } introduction:
                    Tap(introduction.viewNode.titleLabel);
                    break;
                case TrialLearnWindow { Touchable: true }:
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
