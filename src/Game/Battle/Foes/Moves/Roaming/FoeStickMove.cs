namespace Game.Battle;

/// <summary>The usual walk, but the foe moves only during the steps of its animation.</summary>
public class FoeStickMove : FoeMove
{
    public override FoeMoveType moveType => FoeMoveType.Normal;
    public override bool needMoveObject => true;

    public override void updateMoveByStay(float dt) { }

    public override void runStayOverAction()
    {
        atkMoveStop();
        base.runStayOverAction();
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (target != null)
            base.updateMoveByStay(dt);
    }
}
