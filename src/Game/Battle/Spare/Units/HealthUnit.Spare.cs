namespace Game.Battle;

partial class HealthUnit
{
    public bool isAvatar => category == HealthUnitCategory.Avatar;

    /// <summary>Creates a copy of the unit. Null for units that cannot be copied.</summary>
    public virtual Unit? createMirror(HealthUnitMirrorParameters parameters) => null;

    public float getTargetX(Unit target) => getTargetX(node.x, target);

    public override Vector2 getHurtXY(UIObject target, Vector2 offset = default) => getBodyOffsetXY(target, AtHeight(0.5f), offset);

    public override Vector2 getFootXY(UIObject target, Vector2 offset = default) => getBodyOffsetXY(target, Vector2.Zero, offset);

    public override Vector2 getFootXY(INode target, Vector2 offset = default) => getBodyOffsetXY(target, Vector2.Zero, offset);

    public override double attack => getProperty(BattleProperty.Attack);

    public double independentAttackRate => getProperty(BattleProperty.IndependentAttackRate);

    public double health => getProperty(BattleProperty.Health);

    public double healthRate => getProperty(BattleProperty.HealthRate);

    public double independentHealthRate => getProperty(BattleProperty.IndependentHealthRate);

    public double bookXiXueExtraRate => getProperty(BattleProperty.BookXiXueExtraRate);

    /// <summary>Shows a text that rises and shines over the unit.</summary>
    /// <param name="type">The text's style: a page of its display.</param>
    /// <param name="weaponId">A weapon whose icon is shown with the text.</param>
    public virtual void triggerTextEffect(string text, float scale = 1, float timeScale = 1, string type = "heal", int weaponId = 0) =>
        triggerSkillInterval(nameof(UnitTextSkill), Tag.Display, parameters: new()
        {
            ["text"] = text, ["scale"] = scale, ["timeScale"] = timeScale, ["type"] = type, ["weaponId"] = weaponId,
        });
}
