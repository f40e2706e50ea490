namespace Game.Battle;

/// <summary>The drummer is out of sight until he strikes beside the hero.</summary>
public abstract class Foe28BaseBlinkAttack : FoeBlinkAttack
{
    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            enemy.visible = true;
        base.WillExit(next, disposed);
    }

    public override void runAtkAction()
    {
        base.runAtkAction();
        Blink.Show();
        enemy.visible = true;
    }
}
