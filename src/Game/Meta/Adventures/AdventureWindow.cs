namespace Game.Meta;

/// <summary>Base of the windows of adventures: short stories between stages. The battle waits for the answer.</summary>
public abstract class AdventureWindow<T> : BattleWindow<T> where T : UIComponent
{
    private bool isBlocking;

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun();
        Block(true);
        Scope.Defer(() =>
        {
            if (isBlocking) // it was closed without an answer
                Block(false);
        });
    }

    /// <summary>Shows the story's own picture, if it has one.</summary>
    protected static void ShowScene(Loader scene, string? picture)
    {
        if (picture != null)
            scene.Url = $"ui://AdventureUI/{picture}";
    }

    protected void Block(bool blocked)
    {
        isBlocking = blocked;
        if (HasMainScreen)
            educationNode.battleBlocked = blocked;
    }
}
