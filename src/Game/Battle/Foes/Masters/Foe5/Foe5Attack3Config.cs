/*
 * Takes its settings from PlacesConfig and adds none.
 */
namespace Game.Battle;

public sealed class Foe5Attack3Config : PlacesConfig;
