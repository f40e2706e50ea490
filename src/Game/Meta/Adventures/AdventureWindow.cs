namespace Game.Meta;

/// <summary>A short story on the way. The battle is blocked until the player has answered.</summary>
public abstract class AdventureWindow<T> : BattleWindow<T> where T : UIComponent
{
    protected override void OnInit()
    {
        base.OnInit();
        Block(true);
    }

    protected void Block(bool blocked)
    {
        if (HasMainScreen)
            educationNode.battleBlocked = blocked;
    }
}
