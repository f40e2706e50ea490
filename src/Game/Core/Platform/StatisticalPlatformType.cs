namespace Game.Core;

/// <summary>Which services hear how players found the game.</summary>
public enum StatisticalPlatformType { Adjust, Appsflyer, All }
