namespace LanternMarch.Gift;

/// <summary>The gifts that are claimed by hand; records, rewards and messages hold the names.</summary>
public enum Kind { hourlyLogin = 0, firstEvent = 1, present = 2, dailyLogin = 3 }
