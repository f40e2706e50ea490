namespace Game.Battle;

/// <summary>Settings of <see cref="Foe24Attack5"/>. Its places are chosen like those of <see cref="Foe5Attack3"/>.</summary>
public sealed class Foe24Attack5Config : PlacesConfig;
