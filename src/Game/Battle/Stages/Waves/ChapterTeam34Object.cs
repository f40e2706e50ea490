namespace Game.Battle;

/// <summary>All foes change to the next formation, then a few attack one after the other. The timeline needs a shape.</summary>
public class ChapterTeam34Object : ChapterTeam14Object
{
    private int _moveIndex;

    public override void start()
    {
        _moveIndex = 0;
        base.start();
    }

    public override bool canAttack(Foe foe) => base.canAttack(foe) && AttackTime >= config.attack.interval * atkFoes.IndexOf(foe);

    public override void prepareCreate(ChapterShapeObject? shapeObj)
    {
        _moveIndex = 0;
        TakeFormation(shapeObj);
    }

    protected override void BeginMove()
    {
        TakeFormation(timelineObj.shapeObj);
        base.BeginMove();
        foreach (var foe in foes.ToArray())
            foe.enterMoveState();
    }

    private void TakeFormation(ChapterShapeObject? shapeObj)
    {
        if (shapeObj is not { config.pointConfigs: { Count: > 0 } formations })
            return;

        shapeObj.resetPoint(formations[_moveIndex % formations.Count]);
        _moveIndex++;
    }
}
