namespace Game.Battle;

/// <summary>
/// Calls a companion who follows the hero and strikes the foes in turn. If called from a danger mark, he stays twice as long.
/// </summary>
public sealed class EquipmentSkill130303 : EquipmentSkillByOnce
{
    private readonly FoesInTurn _foes = new();
    private EquipmentSkill130303Object? _obj;

    public override bool checkNormalOverByDeleteDirty => base.checkNormalOverByDeleteDirty && _obj == null;

    public override void triggerEffect()
    {
        base.triggerEffect();
        Dismiss();
        _obj = new EquipmentSkill130303Object
        {
            unit = hero,
            interval = SkillConfig.interval,
            delay = SkillConfig.duration * (battleObject.inWarningArea(hero) ? 2 : 1),
            createBulletAction = createBullet,
        };
        _obj.start();
        _foes.StartOver();
    }

    public override void enableUpdate(float dt)
    {
        _obj?.update(dt);
        if (_obj is { deleteLater: true })
            Dismiss();
    }

    public override void stop(bool dispose)
    {
        Dismiss();
        base.stop(dispose);
    }

    public void createBullet() => _foes.ShootAtNext(this);

    private void Dismiss()
    {
        _obj?.stop();
        _obj = null;
    }
}
