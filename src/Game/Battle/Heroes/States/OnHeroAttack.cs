namespace Game.Battle;

/// <param name="sourceId">The id of the book or skill.</param>
public delegate void OnHeroAttack(Unit? unit, double attackRate, UnitHurtSource source, int sourceId);
