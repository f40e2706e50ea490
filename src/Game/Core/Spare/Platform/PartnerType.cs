namespace Game.Core;

/// <summary>The publishers of the game besides its maker.</summary>
public enum PartnerType { None, Publisher1, Cheetah, DouYin }
