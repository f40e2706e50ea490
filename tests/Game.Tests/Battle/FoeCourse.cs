/*
 * Prepares a fight for tests that need foes from configuration records, and gives them the means
 * to let foes in, strike them and follow their roles. The constructor loads the records before it
 * starts the fight, then pauses the hero's state machine, so that blows come from Strike and not
 * from him. Enter feeds States, which grows over the whole test and mixes the roles of those let
 * in.
 */
using System.Numerics;
using Engine.Assets;
using Game.Battle;
using Game.Battle.Bullets;
using Game.Battle.Foes;
using Game.Battle.Heroes;
using Game.Core;
using Game.Data;
using Game.Meta.Equipments;

namespace Game.Tests.Battle;

/// <summary>A fight with the game's own foe files loaded, and a hero who only stands there.</summary>
public abstract class FoeCourse : BattleCourse
{
    protected FoeCourse()
    {
        foreach (var handler in new IConfigHandler[]
                 {
                     BattlePropertyDataHandler.Instance, BulletDataHandler.Instance, FoeCategoryDataHandler.Instance,
                     FoePropertyDataHandler.Instance, FoeDataHandler.Instance, UnitAnimeDataHandler.Instance, UnitOtherDataHandler.Instance,
                     SkinOtherDataHandler.Instance, SkinDataHandler.Instance, EquipmentDataHandler.Instance, HeroDataHandler.Instance,
                     FoeDialogueDataHandler.Instance,
                 })
        {
            // Must precede LoadConfig, and the whole loop must precede StartAndFight, which needs
            // the records. Handlers that also keep user data get it reloaded with nothing saved.
            handler.loadAsync = false;
            handler.LoadConfig();
            (handler as IDataHandler)?.ReloadUserData(null, null);
        }

        StartAndFight();
        Hero.stateMachine.paused = true;
    }

    /// <summary>The roles that those who were let in went through.</summary>
    protected List<string> States { get; } = [];

    /// <summary>
    /// A new list at each call, so a test can hurt foes while looping over it, though units come
    /// and go meanwhile.
    /// </summary>
    protected List<Foe> Foes => [.. Units.activeUnits(UnitGroup.Foe).OfType<Foe>()];

    protected static string? Doing(Foe foe) => foe.currentState?.sourceStateType;

    /// <param name="share">Of its health, for each blow.</param>
    protected void Strike(Foe foe, int blows, double share = 0.1)
    {
        // Each blow gets its own parameters and a frame of 1/60 to take effect. The share is of
        // the greatest health, not of what is left: three blows at 0.1 ask for 300 of 1000.
        for (var blow = 0; blow < blows; blow++)
        {
            var hit = new UnitHurtParameters
            {
                sourceUnit = Hero, targetUnit = foe, change = -foe.healthIns.maxHealth * share, needSourceUnitRate = false,
            };
            hit.addHurtSource(UnitHurtSource.Normal);
            hit.hurt();
            Play(1 / 60.0);
        }
    }

    protected Foe Enter(int kind, float fromHero)
    {
        var foe = (Foe)Units.createFoe(new FoeIns
        {
            foeConfig = FoeDataHandler.Instance.configRoot.getConfig(kind)!,
            preparePos = Hero.footCenter + new Vector2(fromHero, 0),
        });
        // The state present at creation is noted by hand, since the event reports later changes
        // alone.
        States.Add(foe.currentState!.sourceStateType);
        foe.stateMachine.changeStateEvent += state => States.Add(state?.sourceStateType ?? "");
        return foe;
    }
}
